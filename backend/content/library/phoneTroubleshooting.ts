/*
 * Holds six articles about phone problems in the same shape as the how-to articles: a lead that
 * narrows down the cause, then five steps to go through in order. Each `related` list names at
 * least one other problem from this array and at least one how-to article, so a reader can go on
 * from the fault to the skill that helps. Those links are bare keys, resolved through the shared
 * map of all shelves and not through imports, which is why nothing here refers to the how-to
 * array.
 */
import type { Article } from './article.ts';

/**
 * The order of the steps carries meaning: 'not-charging' looks for a swollen or hot battery before
 * it suggests another charger, and 'cracked' has the reader back up before filing a claim. None of
 * these articles has a `topic`, so a search that is narrowed to a subcategory leaves them out.
 * Only 'frozen' has a step with separate texts for ANDROID and IOS; the other steps read the same
 * on both. On a guide page `related` is split by section: for 'not-charging', 'frozen' and
 * 'battery-drains' count as problems, while 'back-up' belongs with the guides when it stands under
 * `howTo`.
 */
export const phoneTroubleshooting: Article[] = [
  {
    key: 'not-charging',
    title: 'My phone won’t charge',
    lead: 'Most of the time it is the cable, or lint in the port. Try these in order, and stop when it charges.',
    steps: [
      [
        'Look at the phone first',
        'If it is swollen, very hot or smells burnt, unplug it, put it on a hard surface and call us. Don’t charge it again.',
      ],
      [
        'Try another cable and charger',
        'Use a wall socket that you know works. Cables break inside, where you can’t see it.',
      ],
      [
        'Look into the port',
        'Switch the phone off and shine a light in. Lift lint out with a soft, dry brush, never with metal.',
      ],
      ['Wait half an hour', 'A battery that is quite empty shows nothing for the first minutes.'],
      [
        'Let it reach room temperature',
        'A phone that is too hot or too cold stops charging to protect its battery.',
      ],
    ],
    tip: 'If it charges on a wireless pad but not by cable, the port needs a repair. Back up while you can.',
    related: ['frozen', 'battery-drains', 'back-up'],
  },
  {
    key: 'battery-drains',
    title: 'The battery drains quickly',
    lead: 'A sudden change points to an app. A slow one over months points to the battery itself.',
    steps: [
      [
        'Was there an update?',
        'For two days after a system update the phone tidies up in the background. That passes.',
      ],
      ['Restart the phone', 'This ends anything that is stuck and keeps the phone awake.'],
      [
        'Find the app',
        'Go to Settings, Battery. Update or remove an app that uses much more than its share.',
      ],
      ['Check the signal', 'With one bar the phone works hard all day. Use Wi-Fi calling in such places.'],
      [
        'Check the battery’s health',
        'Below eighty per cent of its capacity, a new battery helps more than any setting.',
      ],
    ],
    related: ['not-charging', 'save-battery'],
  },
  {
    key: 'wet',
    title: 'My phone got wet',
    lead: 'Water does its harm when current flows. What you do in the first minutes counts most.',
    steps: [
      ['Unplug it and switch it off', 'Don’t try whether it still works, and don’t charge it.'],
      ['Take off the case', 'Take the SIM tray out as well, and dry everything with a cloth.'],
      ['Let the water run out', 'Tap the phone gently against your hand, with the port facing down.'],
      [
        'Leave it in moving air',
        'A day in front of a fan. No hair dryer, no radiator and no rice: heat and dust do more harm.',
      ],
      [
        'Switch it on and back it up',
        'Corrosion can show weeks later, above all after salt water or sweet drinks.',
      ],
    ],
    tip: 'Fog behind the camera glass means that water is inside. Have the phone looked at.',
    related: ['not-charging', 'back-up'],
  },
  {
    key: 'cracked',
    title: 'The screen is cracked',
    lead: 'A cracked screen can stop working without warning. Save your data first.',
    steps: [
      ['Protect your fingers', 'Lay clear tape over the crack. Don’t press loose glass back in.'],
      [
        'Is it only the protector?',
        'Lift one corner of the screen protector. Often the glass below is whole.',
      ],
      ['Back up now', 'Do it while you can still type your code.'],
      ['Keep it dry', 'With a crack the phone is no longer water resistant.'],
      [
        'File a claim',
        'Note when and how it happened. Black spots, lines or touches that you didn’t make mean that it is urgent.',
      ],
    ],
    related: ['frozen', 'back-up', 'move-to-new-phone'],
  },
  {
    key: 'frozen',
    title: 'The screen is frozen or black',
    lead: 'A forced restart cures most of these, and erases nothing.',
    steps: [
      [
        'Force a restart',
        {
          ANDROID: 'Hold the power button for thirty seconds, until the phone vibrates.',
          IOS: 'Press Volume up, then Volume down, then hold the side button until the logo shows.',
        },
      ],
      ['Charge it', 'If nothing happens, plug it in for half an hour and try again.'],
      [
        'Have somebody call you',
        'If it rings while the screen stays black, the phone works and the display needs a repair.',
      ],
      ['Make room', 'A phone whose storage is full freezes again and again.'],
      ['Update', 'Install waiting updates of the system and of the app in which it froze.'],
    ],
    related: ['not-charging', 'free-space'],
  },
  {
    key: 'wifi-drops',
    title: 'Wi-Fi keeps dropping',
    lead: 'First find out whether it is the phone or the network.',
    steps: [
      [
        'Try another device',
        'If that is offline too, unplug the router for thirty seconds and give it three minutes to start.',
      ],
      ['Go closer to the router', 'Thick walls, mirrors and a running microwave all weaken the signal.'],
      ['Switch flight mode on and off', 'This restarts all of the phone’s radios.'],
      ['Forget the network', 'Have its password ready, choose Forget in the Wi-Fi settings, and join again.'],
      ['Pause your VPN', 'If that helps, update the VPN app or choose another server in it.'],
    ],
    related: ['frozen', 'join-wifi'],
  },
];
