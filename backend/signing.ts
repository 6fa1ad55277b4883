import { createHmac, timingSafeEqual } from 'node:crypto';

export type Sign = ReturnType<typeof createSigning>;

/** Claims in a text that only this backend can write, good for a while. */
export function createSigning(key: string, now: () => number) {
  const stamp = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

  return {
    stamp,
    sign(claims: object, life: number): string {
      const text = Buffer.from(JSON.stringify({ ...claims, until: now() + life })).toString('base64url');
      return `${text}.${stamp(text)}`;
    },
    /** Undefined for anything that was not signed here or is no longer good. */
    read<T extends object>(signed: string): T | undefined {
      const [text = '', given = ''] = signed.split('.');
      const [stamped, right] = [Buffer.from(given), Buffer.from(stamp(text))];
      if (stamped.length !== right.length || !timingSafeEqual(stamped, right)) return undefined;
      const claims = JSON.parse(Buffer.from(text, 'base64url').toString());
      return claims.until > now() ? claims : undefined;
    },
  };
}
