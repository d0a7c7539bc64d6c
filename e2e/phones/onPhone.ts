import { expect } from '@playwright/test';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { type Installation, Phone } from './Phone';

/** A test's body: it gets a phone with a shop of its own, and fails on any problem. Unhandled rejections fail it too. */
export const onPhone =
  (installation: Installation, shop: (phone: Phone, sandbox: Sandbox) => Promise<void>) => async () => {
    const sandbox = createSandbox();
    const phone = await Phone.launch(sandbox, installation);
    try {
      await shop(phone, sandbox);
    } finally {
      expect.soft([...phone.problems]).toEqual([]);
    }
  };

/** Signs the sandbox's member in on a phone that has just been launched. */
export async function signIn(phone: Phone) {
  const { email, password } = shopSamples.member;
  await phone.press('tab', 'Account');
  await phone.press('button', 'Sign in');
  await phone.fill({ 'Email Address': email, Password: password });
  await phone.press('button', 'Sign In');
  // Whoever leaves the form sooner has given up.
  for (let waited = 0; waited < 30_000 && phone.words().includes('Forgot Password'); waited += 250)
    await phone.wait(250);
}
