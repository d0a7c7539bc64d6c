/*
 * Serves the style quiz as one POST route that holds no session. The body passes from a shape
 * check to a project check, then the completed answers are turned into a page plan, and the sent
 * pages are compared with that plan position by position. The reply rebuilds each reached page
 * from the plan, taking over only the client's ticks and completion flags, so texts and pictures
 * come from the server. Refusals use 400 for the shape or a missing id, 401 for the project and
 * 422 for the answers.
 */
import { Hono } from 'hono';
import { array, boolean, type InferType, object, string } from 'yup';
import { quizBackgroundUrl, quizChoiceUrl } from '@/sandbox/images/imageUrl';
import { settings } from '@/sandbox/settings';
import { type PagePlan, planQuiz } from './quizPages';

const choiceSchema = object({ slug: string().required(), selected: boolean() });

const pageSchema = object({
  slug: string().required(),
  complete: boolean(),
  questions: array(object({ choices: array(choiceSchema).required() })).required(),
});

const conversationSchema = object({
  project: string().required(),
  locale: string().required().oneOf(['en']),
  conversation: string(),
  pages: array(pageSchema),
});

type SentPage = InferType<typeof pageSchema>;

/**
 * Pools the slugs of the ticked choices over a page's questions; a page that was not sent gives an
 * empty list.
 */
const chosenOn = (page?: SentPage) =>
  (page?.questions ?? []).flatMap(({ choices }) =>
    choices.filter(({ selected }) => selected).map(({ slug }) => slug),
  );

function isAnswered({ showAs, isOptional, options }: PagePlan, page: SentPage): boolean {
  const chosen = chosenOn(page);
  // A slug that the planned page does not offer spoils the whole answer, even beside valid ones.
  if (!chosen.every((slug) => options.some((option) => option.slug === slug))) return false;
  // Buttons and dropdowns need exactly one choice. The other kinds take several, and none only
  // where the page is optional.
  return showAs === 'Buttons' || showAs === 'Dropdown'
    ? chosen.length === 1
    : isOptional || chosen.length > 0;
}

/** What is wrong with the pages that a client has sent, if anything. */
function findProblem(plan: PagePlan[], sent: SentPage[]): string | undefined {
  for (const [index, page] of sent.entries()) {
    // Undefined when more pages are sent than planned, which then fails the slug comparison like a
    // misplaced page.
    const planned = plan[index];
    if (planned?.slug !== page.slug) return `The page "${page.slug}" is out of order`;
    // An unfinished page may only stand last, so nothing can follow an open question.
    const isValid = page.complete ? isAnswered(planned, page) : index === sent.length - 1;
    if (!isValid) return `The page "${page.slug}" is not answered`;
  }
  return undefined;
}

const pageDocument = (origin: string, plan: PagePlan, sent?: SentPage) => ({
  page: `page:${plan.slug}`,
  slug: plan.slug,
  description: plan.description,
  image: plan.background ? quizBackgroundUrl(origin, plan.background) : '',
  complete: sent?.complete ?? false,
  questions: [
    {
      question: `question:${plan.questionSlug}`,
      slug: plan.questionSlug,
      description: plan.description,
      showAs: plan.showAs,
      choices: plan.options.map(({ slug, description, picture }) => ({
        choice: `choice:${slug}`,
        slug,
        description,
        image: picture ? quizChoiceUrl(origin, picture) : '',
        selected: chosenOn(sent).includes(slug),
      })),
    },
  ],
});

/** The quiz service keeps nothing: each request brings the conversation so far, and a completed last page earns the next. */
export const createStyleQuiz = () =>
  new Hono().post('/api/v4/runtime/conversations', async (c) => {
    const body: unknown = await c.req.json().catch(() => undefined);
    // Strict validation converts nothing, so the string "true" does not pass as a boolean.
    if (!body || !conversationSchema.isValidSync(body, { strict: true })) {
      return c.json({ message: 'The body is not a conversation' }, 400);
    }
    const { project, locale, pages: sent = [], conversation } = body;
    if (project !== settings.styleQuizApiKey) return c.json({ message: 'Unknown project' }, 401);
    if (sent.length > 0 && !conversation) return c.json({ message: 'The conversation has no id' }, 400);

    // Ticks on an unfinished page do not yet add pages to the plan.
    const plan = planQuiz(sent.filter(({ complete }) => complete).flatMap(chosenOn));
    const problem = findProblem(plan, sent);
    if (problem) return c.json({ message: problem }, 422);

    const { origin } = new URL(c.req.url);
    // With two completed pages and an open third this is 3, the open page again. After the final
    // page it exceeds the plan, and the slice below simply ends there.
    const reached = sent.filter(({ complete }) => complete).length + 1;
    const pages = plan.slice(0, reached).map((planned, index) => ({
      ...pageDocument(origin, planned, sent[index]),
      currentStep: index + 1,
      totalSteps: plan.length,
      canReturn: index > 0,
    }));
    return c.json({ project, locale, conversation: conversation ?? crypto.randomUUID(), pages });
  });
