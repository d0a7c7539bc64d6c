/*
 * Builds, once at load, the HTML of a page that runs the app in an iframe. The page's own query
 * picks brand and phone, and anything but `tamsel` or `android` falls back to `qm` and `ios`. The
 * script copies these into the radio buttons, which hold the state from then on: `choices()` reads
 * them, sets the frame's class and gives the query for `/app`. A changed choice rewrites the
 * address and reloads the frame. A `link` in the query goes along with the first load only. The
 * link form and the key buttons reload nothing but post messages to the frame, addressed to the
 * page's own origin.
 */
import { TYPEFACES } from '@/sandbox/storefrontPages/layout';

/**
 * The span must directly follow its input: the style sheet hides the input itself and shows its
 * state through `input:checked + span` and `input:focus-visible + span`. The script finds the
 * group by `name`, as in `launch.brand`, and `value` ends up in the query for `/app`; for `os` it
 * also becomes the frame's class, so `android` has to match the rule `iframe.android`. No button
 * is marked as checked here, since the script does that. The arguments go into the markup
 * unescaped, so they must hold no quotes or angle brackets.
 */
const choice = (name: string, value: string, label: string) =>
  `<label><input type="radio" name="${name}" value="${value}"><span>${label}</span></label>`;

/** The app in a phone-sized frame, beside its launch choices. */
export const previewPage = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>Davrin Olvesk · sandbox</title>
<style>
  ${TYPEFACES}
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; padding: 16px; display: flex; flex-wrap: wrap; gap: 24px 72px; align-items: center;
    justify-content: center; background: #f1ede6; color: #1b2130; font: 14px/1.5 'Brand Text', sans-serif; }
  aside { width: 280px; }
  h1 { margin: 0; font: 400 30px/1.2 'Brand Display', serif; }
  p { margin: 8px 0 28px; color: #5b5f68; text-wrap: balance; }
  fieldset { display: flex; margin: 0 0 20px; padding: 0; border: 0; }
  legend { margin-bottom: 8px; padding: 0; font-size: 11px; letter-spacing: .12em; text-transform: uppercase; }
  label { flex: 1; cursor: pointer; }
  input[type=radio] { position: absolute; opacity: 0; }
  label span, button, input[type=text] { display: block; padding: 10px 12px; border: 1px solid #1b2130; background: none;
    color: inherit; font: inherit; text-align: center; }
  label + label span, input + button, button + button { border-left: 0; }
  input[type=text] { flex: 1; min-width: 0; text-align: left; }
  input:checked + span { background: #1b2130; color: #fff; }
  input:focus-visible + span { outline: 2px solid #1b2130; outline-offset: 2px; }
  button { cursor: pointer; }
  #keys button { flex: 1; }
  iframe { box-sizing: content-box; width: 390px; height: 844px; border: 10px solid #14161b; border-radius: 52px;
    background: #fff; box-shadow: 0 30px 60px -20px #0006; }
  /* Rounder corners would cut the version note, which stands upright in one. */
  iframe.android { border-radius: 18px; }
  @media (max-height: 896px) { iframe { height: max(640px, 100vh - 52px); } }
</style>
</head>
<body>
<aside>
  <h1>Sandbox shop</h1>
  <p>Everything here runs on this machine. Nothing is charged and nothing is shipped.</p>
  <form id="launch">
    <fieldset><legend>Brand</legend>${choice('brand', 'qm', 'Davrin Olvesk')}${choice('brand', 'tamsel', 'Tamsel')}</fieldset>
    <fieldset><legend>Phone</legend>${choice('os', 'ios', 'iOS')}${choice('os', 'android', 'Android')}</fieldset>
  </form>
  <form id="link">
    <fieldset><legend>Open a link</legend>
      <input type="text" name="url" aria-label="Link" placeholder="zuzir://cart" required><button>Open</button>
    </fieldset>
  </form>
  <fieldset id="keys"><legend>The phone's keys</legend>
    <button value="back">Back (Android)</button><button value="screenshot">Screenshot</button>
  </fieldset>
</aside>
<iframe title="The app" allow="clipboard-write; geolocation"></iframe>
<script>
  const phone = document.querySelector('iframe');
  const { launch, link } = document.forms;
  const query = new URLSearchParams(location.search);
  launch.brand.value = query.get('brand') === 'tamsel' ? 'tamsel' : 'qm';
  launch.os.value = query.get('os') === 'android' ? 'android' : 'ios';

  const choices = () => {
    phone.className = launch.os.value;
    return new URLSearchParams(new FormData(launch));
  };
  const first = choices();
  if (query.has('link')) first.set('link', query.get('link'));
  phone.src = '/app?' + first;

  const send = (message) => phone.contentWindow.postMessage(message, location.origin);
  launch.onchange = () => {
    history.replaceState(null, '', '?' + choices());
    phone.src = '/app?' + choices();
  };
  link.onsubmit = (event) => {
    event.preventDefault();
    send({ type: 'open-url', url: link.url.value });
  };
  document.querySelector('#keys').onclick = (event) => send({ type: event.target.value });
</script>
</body>
</html>`;
