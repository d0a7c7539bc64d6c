import { Hono } from 'hono';

/** Takes a visitor's report as a form post. The request log is its only record. */
export function createSiteFeedback(): Hono {
  return new Hono().post('/feedbacks/add', async (c) => {
    const form = await c.req.parseBody();
    return form['Feedback[feedback]'] ? c.json({ saved: true }) : c.json({ saved: false }, 400);
  });
}
