import { cloneDeepWith } from 'es-toolkit/object/cloneDeepWith';

export const MASK = '••••••••';

const SECRET_NAME = /(secret|token|password|auth|dsn|key)$/i;
const PUBLIC_NAMES = ['publicKey'];

const isSecret = (name: string) => SECRET_NAME.test(name) && !PUBLIC_NAMES.includes(name);

/** A copy of some settings that may be shown: a secret keeps its name, and an unset one stays empty. */
export const maskSecrets = (settings: unknown): unknown =>
  cloneDeepWith(settings, (value, name) =>
    value && typeof value === 'string' && isSecret(String(name)) ? MASK : undefined,
  );
