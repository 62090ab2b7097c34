// The feed with 500 topics of every kind, on a machine a quarter as fast.
import { FELT_FRAME, openContext, signIn, slowDown, watchFrames } from './pages.mjs';

const COUNT = 500;
/** Points a frame: a thumb that flicks on and on. */
const STEP = 60;

/** The feed's one answer is filled up with copies of its topics. */
async function multiplyTopics(page, platform) {
  const { urls } = await platform.start();
  await page.route(/\/graphql/, async (route) => {
    if (route.request().postDataJSON()?.operationName !== 'trending_topics')
      return route.fallback();
    const response = await route.fetch({ url: `${urls.api}/graphql` });
    const json = await response.json();
    for (const [field, topics] of Object.entries(json.data)) {
      json.data[field] = Array.from({ length: COUNT }, (_, index) => {
        const topic = topics[index % topics.length];
        return { ...topic, topic_id: String(BigInt(topic.topic_id) - BigInt(index)) };
      });
    }
    await route.fulfill({ response, json });
  });
}

/** Runs in the page. */
function findLongestList() {
  const lists = [...document.querySelectorAll('div')]
    .filter((element) => element.clientHeight > 400 && element.clientHeight < 1000)
    .map((element) => ({ element, height: element.scrollHeight }));
  return lists.sort((one, other) => other.height - one.height)[0].element;
}

/** Runs in the page: scrolls a list to its end. */
async function scrollThrough(list, step) {
  const end = () => list.scrollHeight - list.clientHeight - 1;
  while (list.scrollTop < end()) {
    list.scrollTop += step;
    await new Promise(requestAnimationFrame);
  }
  return list.scrollHeight;
}

export async function measure(stage) {
  const context = await openContext(stage);
  const page = await signIn(context, stage.address);
  await multiplyTopics(page, stage.platform);
  await page.getByRole('tab', { name: 'Feed' }).click();
  await page.getByText('SHARE').first().waitFor();
  await page.waitForTimeout(1000);
  await page.unrouteAll();
  await page.mouse.move(-1, -1);
  // The search measures the whole page, and would be the longest frame of all.
  const list = await page.evaluateHandle(findLongestList);
  const endSlowness = await slowDown(page);
  const frames = await page.evaluateHandle(watchFrames);
  const height = await list.evaluate(scrollThrough, STEP);
  const longest = await frames.evaluate((seen) => seen.longest);
  await endSlowness();
  return [
    {
      name: `The longest frame on the way through ${COUNT} topics, to one that is felt`,
      ratio: longest / FELT_FRAME,
      aim: 1,
      detail: `${Math.round(longest)} ms over ${Math.round(height)} points`,
    },
  ];
}
