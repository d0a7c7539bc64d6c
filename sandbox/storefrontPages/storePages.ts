/*
 * Builds the store directory and the page of a single store. The directory is made once on loading
 * and links to `/Stores-Details`, where the router finds the store by its id and calls
 * `storePage`; that page links back to the directory.
 */
import { groupBy } from 'es-toolkit/array/groupBy';
import { html, raw } from 'hono/html';
import { stores, weekOf } from '@/sandbox/catalogue/stores';
import type { Store } from '@/sandbox/catalogue/types';
import { editorialImageUrl } from '@/sandbox/images/imageUrl';
import type { Page } from './layout';

const addressOf = ({ address1, city, stateCode, postalCode }: Store) =>
  `${address1}, ${city}, ${stateCode} ${postalCode}`;

const entry = (store: Store) =>
  html`<p><a href="/Stores-Details?StoreID=${store.id}">${store.name}</a><br />${addressOf(store)}</p>`;

/**
 * Stores are grouped by state and the groups sorted by state code, while stores within a state
 * keep their catalogue order.
 */
export const STORE_DIRECTORY: Page = {
  title: 'Our Stores',
  body: html`${Object.entries(groupBy(stores, ({ stateCode }) => stateCode))
    .sort(([a], [b]) => a.localeCompare(b))
    .map(([stateCode, inState]) => html`<h2>${stateCode}</h2>${inState.map(entry)}`)}`,
};

/**
 * The notes are HTML already, so they pass through `raw`; `html` would otherwise show their tags
 * as text.
 */
export const storePage = (store: Store): Page => ({
  title: store.name,
  body: html`<img src="${editorialImageUrl('', store.picture, 'wide')}" width="1200" height="675" alt="" />
    <p class="centred">${addressOf(store)}<br /><a href="tel:${store.phone}">${store.phone}</a></p>
    <h2>Store Hours</h2>
    <p>${weekOf(store).map((day) => html`${day}<br />`)}</p>
    <h2>${store.notes.header}</h2>
    ${raw(store.notes.html)}
    <p class="centred"><a href="/Stores-ShowStates?countryCode=US">View all stores</a></p>`,
});
