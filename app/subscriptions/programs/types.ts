export interface Program {
  programId: string;
  userId: string;
  program: string;
  metadata: Record<string, unknown>;
  createdAt: string;
}
