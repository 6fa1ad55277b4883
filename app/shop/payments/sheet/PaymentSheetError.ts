/** Why the sheet has ended without a result. */
type Reason =
  /** The member left it without paying. */
  | 'cancelled'
  /** The order may be paid all the same: look before it is paid again. */
  | 'unanswered'
  /** The message says why, and nothing was paid. */
  | 'failed';

export class PaymentSheetError extends Error {
  constructor(
    readonly reason: Reason,
    message: string = reason,
  ) {
    super(message);
  }
}
