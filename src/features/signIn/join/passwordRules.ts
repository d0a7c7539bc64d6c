/*
 * Keeps the rules for a new password in one list that serves both the checklist and the overall
 * verdict.
 */
import { keys } from '@/foundation/i18n/i18n';

const MIN_LENGTH = 8;
const { instruction } = keys.managePassword;

/**
 * Whatever is not a plain letter or digit counts as special: "é" meets that rule, and not the
 * lowercase one.
 */
export const passwordRules = [
  { text: instruction.uppercase, isMet: (password: string) => /[A-Z]/.test(password) },
  { text: instruction.lowercase, isMet: (password: string) => /[a-z]/.test(password) },
  { text: instruction.oneNumber, isMet: (password: string) => /\d/.test(password) },
  { text: instruction.characters, isMet: (password: string) => password.length >= MIN_LENGTH },
  { text: instruction.special, isMet: (password: string) => /[^A-Za-z\d]/.test(password) },
];

export const isPasswordAccepted = (password: string) => passwordRules.every(({ isMet }) => isMet(password));
