/*
 * Builds the pages for lifestyle articles and for videos, both headed by a picture that matches
 * the topic. The lifestyle page is plain text, with each step as a heading and a paragraph. The
 * video page writes its steps into a list, and the player script reads that list back as its
 * scenes, so the page's markup and the script depend on each other.
 */
import { document } from '../../pages/document.ts';
import { Html, html } from '../../pages/html.ts';
import { textOf } from '../library/article.ts';
import type { Entry } from '../library/shelves.ts';
import { pictureFor } from '../trendingPictures.ts';
import type { Reader } from './guidePage.ts';

export function lifestylePage({ article }: Entry, { base, platform }: Reader): Response {
  const { title, lead, steps, topic } = article;
  // Steps carry no numbers here, unlike on a guide page. The empty `alt` marks the picture as
  // decoration, which screen readers skip.
  const body = html`<img src="${pictureFor(topic, base)}" alt="" style="width: 100%; aspect-ratio: 2.5; margin-bottom: 16px; border-radius: 12px">
<h1 class="step">${title}</h1><p class="lead">${lead}</p>
${steps.map((step) => html`<h2>${step[0]}</h2><p>${textOf(step, platform)}</p>`)}`;
  return document(title, body);
}

/**
 * The inner div cuts off what sticks out when the player enlarges the picture. The minimum height
 * of the caption keeps short and longer scenes from moving everything below them.
 */
const playerStyle = new Html(`<style>
  figure { margin: 0 0 16px; overflow: hidden; background: var(--card); border: 1px solid var(--line); border-radius: 12px; }
  figure div { overflow: hidden; }
  figure img { display: block; width: 100%; aspect-ratio: 16 / 9; object-fit: cover; }
  figcaption { min-height: 80px; padding: 14px 16px; }
  progress { display: block; width: calc(100% - 32px); margin: 0 16px 14px; accent-color: var(--accent); }
</style>`);

/**
 * Progress runs from 0 to 1 over all scenes. Each tick of 40 milliseconds adds a hundredth of a
 * scene, so a scene lasts 100 ticks, or four seconds; with five scenes that is 0.002 a tick and
 * about 20 seconds in all. `Math.min` holds the last scene at the end, where the index would
 * otherwise be one too high. `clearInterval` returns undefined, so an empty `timer` means paused.
 * The script takes the first img, figcaption, progress and button and every li on the page, so a
 * further list would add scenes.
 */
const player = new Html(`
  const [picture, caption, progress, button] = ['img', 'figcaption', 'progress', 'button'].map((name) => document.querySelector(name));
  const scenes = [...document.querySelectorAll('li')].map((scene) => scene.textContent);
  let timer;
  function pause() {
    timer = clearInterval(timer);
    button.textContent = 'Play';
  }
  function advance() {
    progress.value += 0.01 / scenes.length;
    const scene = scenes[Math.min(scenes.length - 1, Math.floor(progress.value * scenes.length))];
    if (caption.textContent !== scene) caption.textContent = scene;
    picture.style.scale = 1 + progress.value / 4;
    if (progress.value >= 1) pause();
  }
  button.addEventListener('click', () => {
    if (timer) return pause();
    if (progress.value >= 1) progress.value = 0;
    timer = setInterval(advance, 40);
    button.textContent = 'Pause';
  });
`);

/** These servers hold no films: the player shows the scenes as captions under a moving picture. */
export function videoPage({ article }: Entry, { base, platform }: Reader): Response {
  // The length shown on the page is four seconds a step, which must match the pace set in
  // `player`. The lead serves as the first caption, until the first tick replaces it with a scene.
  const { title, lead, steps, topic } = article;
  const body = html`${playerStyle}<figure><div><img src="${pictureFor(topic, base)}" alt=""></div>
<figcaption aria-live="polite">${lead}</figcaption><progress value="0" aria-label="Played"></progress></figure>
<h1 class="step">${title}</h1><p class="lead">${steps.length * 4} seconds</p><button type="button">Play</button>
<h2>Scenes</h2><ol>${steps.map((step) => html`<li><b>${step[0]}.</b> ${textOf(step, platform)}</li>`)}</ol>`;
  return document(title, body, player);
}
