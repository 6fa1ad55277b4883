import type { ComponentType } from 'react';
import type { PaymentResult, PaymentResultCode, PaymentSession } from '../types';

export interface PaymentSheet {
  /**
   * Asks for the money of one order over everything else, and resolves with what has become of it, also when that is
   * a refusal. Rejects with a `PaymentSheetError` when nothing has.
   */
  open(session: PaymentSession): Promise<PaymentResult>;
  /** Draws the sheet; once, where it can cover every screen. */
  PaymentSheetHost: ComponentType;
}

/** How a visit to the bank has ended. */
export interface SheetOutcome {
  sessionData: string;
  /** Of a `PaymentMethod`. */
  paymentMethod: string;
  resultCode: PaymentResultCode;
}
