/*
 * Builds the markup of the speed check and hands it to `document` together with `pageScript`,
 * which does the measuring. The two are joined by element ids, which the script looks up, and by
 * `data-server`, which tells it where to send requests.
 */
import type { Context } from '../core/context.ts';
import { document, messageButton } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { pageScript } from './pageScript.ts';

/**
 * A half circle of radius 100 from (20,120) to (220,120), drawn once as the track and once as the
 * value. `pathLength` makes the value's length count as 100, so the script can set offsets in
 * percent: 9 Mbps gives log10(10) / 3, a third of the arc.
 */
const arc = 'M20 120a100 100 0 0 1 200 0';

/**
 * The two messages have different fields, so `object` is the type that fits both.
 */
const request = (label: string, message: object) => messageButton<object>(label, message, 'plain');

/**
 * The slash in `speed-check/` must stay, because the script appends bare names such as `ping`.
 * `help` sits inside `more`, so it shows only when the script has revealed both, after a message
 * from the app.
 */
export const speedCheckPage = ({ base, page }: Context) =>
  document(
    'Speed Check',
    html`<style>
        #check { margin-top: 0; text-align: center; }
        #check svg { display: block; width: 240px; margin: 0 auto -72px; }
        #arc { stroke-dasharray: 100 101; stroke-dashoffset: 100; transition: stroke-dashoffset 0.2s; }
        #speed { display: block; font-size: 44px; font-weight: 700; line-height: 1.1; font-variant-numeric: tabular-nums; }
        #check fieldset { display: grid; grid-template-columns: 1fr 1fr; gap: 8px; margin-bottom: 8px; }
        #status { min-height: 48px; }
        #figures { margin-bottom: 8px; }
        #more { margin-bottom: 24px; }
      </style>
      <h1>Speed Check</h1>
      <section id="check" class="card" data-server="${new URL('speed-check/', base).href}">
        <svg viewBox="0 0 240 132" fill="none" stroke-width="16" stroke-linecap="round" aria-hidden="true">
          <path d="${arc}" stroke="var(--line)"/><path id="arc" d="${arc}" pathLength="100" stroke="var(--accent)"/>
        </svg>
        <p><span id="speed">0.0</span><span class="quiet">Mbps download</span></p>
        <p id="status" role="status">See how fast your connection is. It takes a few seconds.</p>
        <p id="error" class="error" role="alert"></p>
        <div id="figures" hidden>
          <div class="row"><span>Latency</span><span id="latency"></span></div>
          <div class="row"><span>Data used</span><span id="bytes"></span></div>
        </div>
        <fieldset aria-label="Your connection">
          <label class="choice"><input type="radio" name="connection" checked> Wi-Fi</label>
          <label class="choice"><input type="radio" name="connection" id="mobile"> Mobile data</label>
        </fieldset>
        <button id="start" type="button">Start</button>
      </section>
      <div id="more" class="stack" hidden>
        <div id="help" hidden>${request('Ask an expert', { view: 'ExperienceCard' })}</div>
        ${request('About personal support', { externalUrl: page('articles/support') })}
      </div>`,
    pageScript,
  );
