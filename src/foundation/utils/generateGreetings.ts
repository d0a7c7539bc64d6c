import { keys, string } from '@/foundation/i18n/i18n';

/** The greeting for the device's local time of day. */
export function generateGreetings(): string {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return string(keys.forYou.titleMorning);
  if (hour >= 12 && hour < 18) return string(keys.forYou.titleAfternoon);
  return string(keys.forYou.titleEvening);
}
