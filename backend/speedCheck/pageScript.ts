import { Html } from '../pages/html.ts';

/** Times downloads for two seconds, and speaks with the app. */
export const pageScript = new Html(`
  const part = (id) => document.getElementById(id);
  const { server } = part('check').dataset;
  let session;
  let running;

  async function ask(path, { token, body, signal } = {}) {
    const headers = token ? { 'X-Speed-Check-Authorization': token } : {};
    const sent = body && { method: 'POST', body: JSON.stringify(body) };
    const response = await fetch(server + path, { cache: 'no-store', headers, signal, ...sent });
    if (!response.ok) throw new Error(path + ' answered ' + response.status);
    return response;
  }

  async function signIn({ appInstallId, speedCheckAccessToken }) {
    const response = await ask('token', { token: speedCheckAccessToken, body: { installId: appInstallId } });
    const { token } = await response.json();
    if (token !== speedCheckAccessToken) post({ speedCheckTokenToSave: token });
    return token;
  }

  function hear({ data, source }) {
    if (source && source !== window.parent) return;
    let message;
    try { message = JSON.parse(data); } catch { return; }
    if (message?.backClicked === 'true') {
      running?.abort();
      post({ handleBackClick: 'true' });
    } else if (message?.isNativeApp === 'true') {
      part('more').hidden = false;
      part('help').hidden = message.isLiveHelpFeatureEnabled !== 'true';
      session = signIn(message).catch(() => undefined);
    }
  }
  // An iPhone tells the window, Android the document.
  window.addEventListener('message', hear);
  document.addEventListener('message', hear);

  function show(mbps) {
    part('speed').textContent = mbps < 100 ? mbps.toFixed(1) : Math.round(mbps);
    part('arc').style.strokeDashoffset = 100 - Math.min(Math.log10(mbps + 1) / 3, 1) * 100;
  }

  async function measure(signal) {
    let latency = Infinity;
    for (let round = 0; round < 3; round += 1) {
      const sentAt = performance.now();
      await ask('ping', { signal });
      latency = Math.min(latency, performance.now() - sentAt);
    }
    const startedAt = performance.now();
    const elapsed = () => performance.now() - startedAt;
    let bytes = 0;
    let mbps = 0;
    while (elapsed() < 2000) {
      const reader = (await ask('load', { signal })).body.getReader();
      for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
        bytes += piece.value.length;
        mbps = (bytes * 8) / 1000 / Math.max(elapsed(), 1);
        show(mbps);
        if (elapsed() > 10000) await reader.cancel();
      }
    }
    return { latency, bytes, mbps: Number(part('speed').textContent) };
  }

  const verdictOn = (mbps) =>
    mbps >= 25 ? 'Fast enough for video calls and films on several devices.'
    : mbps >= 5 ? 'Fast enough for a video call or a film.'
    : 'Enough for mail and messages; videos may stall.';

  if (navigator.connection?.type === 'cellular') part('mobile').checked = true;

  part('start').addEventListener('click', async () => {
    running = new AbortController();
    const connection = part('mobile').checked ? 'mobile' : 'wifi';
    part('start').disabled = part('figures').hidden = true;
    part('error').textContent = '';
    part('status').textContent = 'Measuring…';
    try {
      const { latency, bytes, mbps } = await measure(running.signal);
      const token = await session;
      const isSaved = token && (await ask('runs', { token, body: { mbps, connection } }).catch(() => false));
      if (session && !isSaved) part('error').textContent = 'This result could not be added to your report.';
      part('latency').textContent = Math.max(1, Math.round(latency)) + ' ms';
      part('bytes').textContent = (bytes / 1e6).toFixed(1) + ' MB';
      part('figures').hidden = false;
      part('status').textContent = verdictOn(mbps);
    } catch {
      show(0);
      part('status').textContent = '';
      if (!running.signal.aborted) part('error').textContent = 'The check was interrupted. Please try again.';
    }
    part('start').textContent = 'Check again';
    part('start').disabled = false;
  });
`);
