import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

// The cost is low because every test opens a shop, and no hash ever leaves memory.
const derive = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 256 });

export function hashPassword(password: string) {
  const salt = randomBytes(8).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

export function passwordMatches(password: string, passwordHash: string | undefined) {
  const [salt, hash] = passwordHash?.split(':') ?? [];
  if (!salt || !hash) return false;
  return timingSafeEqual(derive(password, salt), Buffer.from(hash, 'hex'));
}
