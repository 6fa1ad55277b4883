/** A moment as the backend gives it. */
export type Instant = number | string;

/** The member's membership as the backend keeps it, with what the app derives from it. */
export interface Subscription {
  activeOrder: string;
  packageId?: string;
  userId: string;
  /** "YYYY-MM" */
  prepaidUntil?: string;
  monthlyRecurrenceDay: number;
  chargeAdyenRecurringId?: string;
  status?: string;
  actualStatus?: string;
  scenario?: number;
  cancelledFrom?: Instant;
  countryCode: string;
  eventLog: unknown[];
  createdAt: number;
  updatedAt: number;
  churnedAt?: Instant;
  pausedAt?: Instant;
  pausedUntil?: Instant;
  termType: string;
}

/** A change of the membership that the backend will make by itself. */
export interface ScheduledEvent {
  event: 'subscription-pause' | 'subscription-activate';
  triggerAt: Instant;
}

export interface IdentifiedEvent extends ScheduledEvent {
  eventId: string;
}

/** The status that the member really has, once what is planned counts too. */
export interface ActualSubscriptionStatus {
  status?: 'active' | 'paused' | 'churned';
  scenario: number;
  /** When a membership that is still active ends. */
  cancelledFrom?: Instant;
}

/** Why a member leaves. */
export type CancelReason =
  | 'too_expensive'
  | 'not_enough_photos'
  | 'was_gift'
  | 'quality_of_service'
  | 'technical_difficulties'
  | 'too_many_months'
  | 'other';

/** In days. */
export type PauseDuration = 30 | 60 | 90;

export interface PauseRequest {
  /** Nobody is asked why the membership is to rest. */
  reason: CancelReason | '';
  comment?: string;
  pauseDuration: PauseDuration;
}

export interface CancelRequest {
  reason: CancelReason;
  comment?: string;
}
