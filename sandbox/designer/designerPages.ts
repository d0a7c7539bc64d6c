/*
 * Builds the HTML for designing a product: a page with the storefront's own form, a page that
 * frames the partner's form, and the document inside that frame. Both forms share the styles and
 * the colour chooser. The storefront's form calls `addToBasket` directly, while the framed one
 * posts a `save` message to its parent, whose listener makes the same call. The field names
 * `colour` and `lettering` travel unchanged from the form to the server, so they must match what
 * the POST handler reads.
 */
import { html } from 'hono/html';
import type { Product } from '@/sandbox/catalogue/types';
import { productImageUrl } from '@/sandbox/images/imageUrl';
import { layout } from '@/sandbox/storefrontPages/layout';
import { type Design, LETTERING_PRICE } from './designs';

/**
 * Goes into the partner's document as well as the product pages, since a frame takes no styles
 * from the page around it. Most rules hang on the id `design`, so a form without it loses its
 * look. The `button` rule is left open, which lets it reach the dialog's OK button outside the
 * form.
 */
const STYLES = html`<style>
  #design { font: 14px 'Brand Text', sans-serif; color: #041e3a; text-align: center; }
  #design img { display: block; width: 200px; height: 250px; margin: 0 auto; }
  #design fieldset { margin: 16px 0; padding: 0; border: 0; }
  #design [type='radio'] { display: inline-block; appearance: none; width: 34px; height: 34px; margin: 5px; border: 1px solid #d1d1d1; border-radius: 50%; }
  #design [type='radio']:checked { outline: 1px solid #041e3a; outline-offset: 3px; }
  #design [name='lettering'] { width: 100%; margin: 6px 0 16px; padding: 12px; border: 1px solid #6d6f73; font-size: 16px; text-align: center; }
  button { width: 100%; min-height: 50px; border: 0; color: #fff; background: #041e3a; letter-spacing: 1px; text-transform: uppercase; }
  iframe { width: 100%; height: 390px; border: 0; }
  .fc-dialog-wrapper { position: fixed; inset: auto 24px 40%; padding: 24px; background: #fff; box-shadow: 0 0 0 100vmax #0008; text-align: center; }
</style>`;

/**
 * The radio whose name equals the design's colour starts out checked. `readDesign` falls back to
 * the product's first colour when there is no saved design, so a new design opens with that one
 * picked. A colour that the product lacks leaves no radio checked, and the form then sends no
 * colour until the shopper picks one.
 */
function colourChooser(product: Product, design: Design) {
  const pictureOf = (colour: string) => productImageUrl('', product, colour);
  // Change events bubble up from the radios, so one handler on the fieldset serves them all. It
  // copies the address that the picked radio carries in `data-picture` to the preview.
  return html`<img id="preview" src="${pictureOf(design.colour)}" alt="Your design" />
    <fieldset aria-label="Color" onchange="document.getElementById('preview').src = event.target.dataset.picture">
      ${product.colours.map(
        ({ name, hex }) =>
          html`<input type="radio" name="colour" value="${name}" aria-label="${name}" data-picture="${pictureOf(name)}" style="background: ${hex}" ${name === design.colour ? 'checked' : ''} />`,
      )}
    </fieldset>`;
}

/** Posts a design to the page's own address, then counts it in the mini cart or says why not. */
const ADD_TO_BASKET = html`<script>
  function showDialog(message) {
    const dialog = Object.assign(document.createElement('div'), { className: 'fc-dialog-wrapper', role: 'alertdialog' });
    const close = Object.assign(document.createElement('button'), { textContent: 'OK', onclick: () => dialog.remove() });
    dialog.append(Object.assign(document.createElement('p'), { textContent: message }), close);
    document.body.append(dialog);
  }
  async function addToBasket(design) {
    const answer = await fetch(location.pathname, { method: 'POST', body: JSON.stringify(design) })
      .then((response) => response.json())
      .catch(() => ({}));
    if (answer.count) document.getElementById('mini-cart').textContent = answer.count;
    else showDialog(answer.message ?? 'We could not add your design. Please try again.');
  }
</script>`;

/**
 * The script that defines `addToBasket` stands before the designer that calls it. The price shown
 * is that of the first variant, which is also the variant that the POST handler puts in the
 * basket.
 */
const productPage = (product: Product, designer: ReturnType<typeof html>) =>
  layout({
    title: product.name,
    body: html`${STYLES}${ADD_TO_BASKET}<span id="mini-cart" hidden></span>
      <p class="centred">$${product.variants[0]?.price}</p>${designer}`,
  });

/**
 * The last script runs once the parser has passed the form, so the loading text goes only when the
 * form is there. Without `preventDefault` the browser would submit the form itself and leave the
 * page. The field's limit of eight repeats the length rule in `findFlaw`, which also refuses
 * anything but letters: "Anna 1" fits the field but comes back with a message.
 */
export const ownDesignerPage = (product: Product, design: Design) =>
  productPage(
    product,
    html`<p class="cyoSpinnerContainer centred">Loading the designer</p>
      <form id="design" onsubmit="event.preventDefault(); addToBasket(Object.fromEntries(new FormData(this)))">
        ${colourChooser(product, design)}
        <label>Lettering (+$${LETTERING_PRICE}) <input name="lettering" value="${design.lettering}" maxlength="8" autocomplete="off" /></label>
        <div class="fc-add-to-cart-container"><button>Add to Bag</button></div>
      </form>
      <script>document.querySelector('.cyoSpinnerContainer').style.display = 'none';</script>`,
  );

/**
 * Listens only to messages of its own origin, so the frame has to be served from the same origin
 * as this page, as a relative `frameAddress` ensures. The frame's form has no lettering field: it
 * sends `{ colour: 'Navy' }`, and the server fills in an empty lettering.
 */
export const partnerDesignerPage = (product: Product, frameAddress: string) =>
  productPage(
    product,
    html`<iframe title="Designer" src="${frameAddress}"></iframe>
      <script>
        addEventListener('message', ({ origin, data }) => {
          if (origin === location.origin && data?.type === 'save') addToBasket(data.design);
        });
      </script>`,
  );

/** The partner's side: it knows nothing of baskets, and only hands the design to the page around it. */
export const partnerFrame = (product: Product, design: Design) => html`<!doctype html>
<html lang="en">
  <head><meta charset="utf-8" /><title>Designer</title>${STYLES}</head>
  <body style="margin: 0">
    <form id="design" onsubmit="event.preventDefault(); parent.postMessage({ type: 'save', design: Object.fromEntries(new FormData(this)) }, location.origin)">
      ${colourChooser(product, design)}
      <button>Add to Bag</button>
    </form>
  </body>
</html>`;
