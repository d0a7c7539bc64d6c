const SYSTEM_APPS: Record<string, string> = {
  http: 'Browser',
  https: 'Browser',
  mailto: 'Mail',
  tel: 'Phone',
  telprompt: 'Phone',
  sms: 'Messages',
  maps: 'Maps',
  geo: 'Maps',
  'itms-apps': 'App Store',
  wallet: 'Wallet',
  market: 'Play Store',
};

/** Who would open a link on a simulated phone. Any scheme the system does not serve is taken for the app's own. */
export function linkTarget(url: string): { systemApp?: string } | undefined {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  if (!scheme || ['javascript', 'data', 'file', 'about'].includes(scheme)) return undefined;
  return { systemApp: SYSTEM_APPS[scheme] };
}
