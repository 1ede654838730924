/*
 * Plays a support session with an analyst whose words come from a fixed list. `draw` chooses the
 * view by channel: a chat has a log and a form, while a call and remote support share one view
 * with a clock and toggles. The connection and the answers wait for `time`, which makes them seem
 * to come from a person.
 */
import type { Shown, SupportSession } from '../screen';
import { time } from '../standIn';
import { element } from './element';
import { openModal } from './modal';
import { supportSessionStyle } from './supportSessionStyle';

const analyst = 'Maya';
const titles = { call: 'Support call', chat: 'Support chat', remoteSupport: 'Remote support' };

/**
 * The order matters, as the first matching topic wins: 'My screen is black while charging' gets
 * the answer about claims, not the one about cables. Word stems such as `batter` catch both
 * 'battery' and 'batteries'.
 */
const replies: [RegExp, string][] = [
  [
    /screen|crack|broke|water|lost|stolen/i,
    'I’m sorry to hear that. Your plan may cover it: choose “File a Claim” in the app, it takes three minutes.',
  ],
  [/batter|charg/i, 'Let’s try another cable first. Does the phone show that it is charging?'],
  [
    /wi-?fi|internet|connect/i,
    'Please unplug the router for thirty seconds. Are other devices affected, too?',
  ],
  [/thank|bye/i, 'You’re welcome! Write to us any time.'],
];
const replyTo = (text: string) =>
  replies.find(([topic]) => topic.test(text))?.[1] ??
  'Thank you. Which device is it, and since when does this happen?';

const portrait = () => element('div', { className: 'portrait', ariaHidden: 'true' }, analyst.charAt(0));

/** A call, a chat or a shared screen with an analyst, as the support vendor shows it. */
export function draw({ shows, close }: Shown<'supportSession'>): () => void {
  const end = () => close(undefined);
  const isChat = shows.channel === 'chat';
  return openModal(
    {
      className: isChat ? 'chat' : 'call',
      label: titles[shows.channel],
      style: supportSessionStyle,
      onBack: end,
    },
    ...(isChat ? chat(shows, end) : call(shows, end)),
  );
}

/** A button that stays pressed, if `mayPress` lets it. */
function toggle(label: string, mayPress = async () => true) {
  const button = element('button', { ariaPressed: 'false' }, label);
  button.onclick = async () => {
    // Releasing the button never asks, because `mayPress` runs only if it was not pressed. A
    // refusal leaves it at 'false'.
    button.ariaPressed = String(button.ariaPressed === 'false' && (await mayPress()));
  };
  return button;
}

function call({ channel, askToShare }: SupportSession, end: () => void) {
  const isCall = channel === 'call';
  const status = element('p', { role: 'status' }, 'Connecting…');
  const clock = element('p', { role: 'timer' });
  void time(1200).then(() => {
    status.textContent = isCall ? `You are talking to ${analyst}` : `${analyst} can see your screen`;
    // The clock counts from this moment instead of adding up seconds, so late timeouts don't make
    // it drift.
    const since = Date.now();
    const tick = () => {
      // Characters 14 to 18 of the ISO time are minutes and seconds: 65 seconds give '00:01:05'
      // and show as '01:05'.
      clock.textContent = new Date(Date.now() - since).toISOString().slice(14, 19);
      // Once the modal is removed, the clock is no longer connected and the ticking ends without
      // any clean-up.
      if (clock.isConnected) setTimeout(tick, 1000);
    };
    tick();
  });
  return [
    element('div', { className: 'who' }, portrait(), element('h2', {}, titles[channel]), status, clock),
    element(
      'div',
      { className: 'keys' },
      toggle('Mute'),
      toggle('Share camera', () => askToShare('Camera')),
      isCall && toggle('Share screen', () => askToShare('Screen')),
    ),
    element('button', { className: 'end', onclick: end }, isCall ? 'End call' : 'End session'),
  ];
}

function chat({ email, phoneNumber }: SupportSession, end: () => void) {
  const log = element('div', { className: 'log', role: 'log', ariaLabel: 'Messages', tabIndex: 0 });
  // The text goes in as a text node, so markup that the user types shows as typed. Scrolling comes
  // after the append, as the height has to include the new line.
  const add = (className: 'note' | 'mine' | 'theirs', text: string) => {
    log.append(element('p', { className }, text));
    log.scrollTop = log.scrollHeight;
  };
  const answer = (text: string) => void time(900).then(() => add('theirs', text));
  // The email address comes first, then the phone number; with neither, the user is a guest.
  const known = email ?? phoneNumber;
  add('note', known ? `You are chatting as ${known}` : 'You are chatting as a guest');
  answer(`Hi, I’m ${analyst}. What can I help you with today?`);

  const field = element('input', { ariaLabel: 'Message', placeholder: 'Write a message', autofocus: true });
  const form = element('form', {}, field, element('button', {}, 'Send'));
  form.onsubmit = (event) => {
    // Without this the browser would submit the form and load the page anew.
    event.preventDefault();
    const text = field.value.trim();
    // A message of nothing but spaces is not sent and gets no answer.
    if (!text) return;
    field.value = '';
    add('mine', text);
    answer(replyTo(text));
  };
  const header = element(
    'div',
    { className: 'bar' },
    portrait(),
    element('h2', {}, titles.chat),
    element('button', { onclick: end }, 'End chat'),
  );
  return [header, log, form];
}
