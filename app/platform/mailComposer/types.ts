export interface Mail {
  to: string;
  subject?: string;
  body: string;
}

export interface MailComposer {
  /** Opens a new e-mail for the member to finish and send. Rejects when no program here takes it. */
  compose(mail: Mail): Promise<void>;
}
