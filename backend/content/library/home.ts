/*
 * Holds the articles about televisions, routers and washers as plain data, one shelf for each kind
 * of device. coverageOf picks a shelf by the device's type, and itemOf turns its articles into
 * content items with links to their pages. A key is an article's id, the end of its page's address
 * and what related lists refer to, so it has to be unique across the shelves and a new name has to
 * be carried into those lists. The texts here are plain strings, so readers on Android and iOS see
 * the same steps.
 */
import type { Shelf } from './article.ts';

/**
 * Without hasLinkedGuides, its how-to and troubleshooting guides count as our own: tv-picture
 * becomes KorvelHowToContentItem, while film-night is still a linked item. tv-picture and
 * tv-soundbar lead to each other, and tv-no-signal leads to tv-soundbar, so removing tv-soundbar
 * means changing both lists; the content test fails on a key that leads nowhere. The tutorial has
 * no steps because its page gathers the guides. The energy guide's figure follows from its own
 * numbers: 90 watts for five hours on 365 days are about 164 kWh, so change them together.
 */
export const television: Shelf = {
  howTo: [
    {
      key: 'tv-picture',
      title: 'Get a natural picture',
      topic: 'DISPLAY_AND_VISUALS',
      lead: 'Televisions come set for a bright shop, not for your living room.',
      steps: [
        ['Leave the shop mode', 'In the general settings, choose home use.'],
        ['Choose the film mode', 'It looks yellowish for a day. After that, the others look blue.'],
        ['Turn motion smoothing off', 'It is what makes films look like daytime television.'],
        ['Lower the sharpness', 'High values only draw pale lines around things.'],
        ['Match the room', 'Change the backlight, not the brightness, when the room is light or dark.'],
      ],
      related: ['tv-soundbar'],
    },
    {
      key: 'tv-soundbar',
      title: 'Connect a soundbar',
      topic: 'AUDIO',
      lead: 'With the right socket, one cable and one remote control do it all.',
      steps: [
        ['Find the socket marked ARC', 'Only one of the HDMI sockets sends sound out.'],
        ['Connect the cable', 'It goes to the soundbar’s socket marked ARC or TV.'],
        ['Choose the output', 'In the sound settings, choose the external speaker.'],
        ['Turn HDMI control on', 'Then the television’s remote control sets the volume.'],
        ['Watch somebody speak', 'If lips and words are apart, change the audio delay.'],
      ],
      related: ['tv-picture'],
    },
  ],
  troubleshooting: [
    {
      key: 'tv-no-signal',
      title: 'The TV says “No signal”',
      lead: 'The television works. It just hears nothing on the input that it listens to.',
      steps: [
        ['Choose the right input', 'Press Source and try each one.'],
        ['Wake the other device', 'Boxes and consoles go to sleep by themselves.'],
        ['Push both plugs in', 'Then try another socket and another cable.'],
        ['Unplug both for a minute', 'Switch the television on first, then the other device.'],
        [
          'Try that device elsewhere',
          'If a second screen shows nothing either, the fault is not the television’s.',
        ],
      ],
      related: ['tv-soundbar'],
    },
  ],
  lifestyle: [
    {
      key: 'film-night',
      title: 'A cinema evening at home',
      topic: 'MOVIES',
      isTrending: true,
      lead: 'The room matters as much as the screen.',
      steps: [
        ['Sit closer', 'About one and a half times the screen’s diagonal.'],
        ['Put a lamp behind it', 'Black looks deeper, and eyes tire less.'],
        ['Turn on clear speech', 'Then nobody needs to hold the remote control.'],
      ],
    },
    {
      key: 'game-mode',
      title: 'Why games feel slow on a TV',
      topic: 'GAMING',
      isTrending: true,
      lead: 'Polishing each picture takes time.',
      steps: [
        ['Turn the game mode on', 'It skips the polish and shows each press sooner.'],
        ['Use the fastest socket', 'Look for 120 Hz beside it.'],
        ['Plug the console in directly', 'Every box in between may add a delay.'],
      ],
    },
  ],
  videos: [
    {
      key: 'clean-tv',
      title: 'Clean the screen safely',
      topic: 'MAINTENANCE',
      lead: 'Window cleaner ruins the coating.',
      steps: [
        ['Switch off', 'Marks show best on a dark, cool screen.'],
        ['Dust', 'Use a dry microfibre cloth, without pressure.'],
        ['Dampen the cloth', 'Water on the cloth, never on the screen.'],
      ],
    },
  ],
  manuals: [
    {
      key: 'tv-manual',
      title: 'Television user manual',
      topic: 'USER_GUIDE',
      lead: 'Setting up, use and safety.',
      steps: [
        ['Placing', 'Carry it upright with two people. Strap it to the wall so that a child cannot tip it.'],
        ['Air', 'Leave ten centimetres free around the vents.'],
        ['Channels', 'Connect the aerial and start the automatic search in the settings.'],
      ],
    },
    {
      key: 'tv-energy',
      title: 'Television energy guide',
      topic: 'ENERGY_GUIDE',
      lead: 'What it uses, and how to use less.',
      steps: [
        ['In use', 'About 90 watts: 164 kWh a year at five hours a day.'],
        ['Saving', 'Turn the light sensor on and the quick start off.'],
      ],
    },
  ],
  tutorial: {
    key: 'tv-help',
    title: 'Help for your television',
    lead: 'What would you like to do?',
    steps: [],
  },
};

/**
 * hasLinkedGuides makes its guides those of an outside provider: place-router becomes
 * LinkedHowToContentItem, with homehelp.example as provider. The model 'Test Linked' uses the
 * router shelf for that reason, whatever its brand, so taking the flag away would change what that
 * model shows. Shelf requires the lists for lifestyle and videos, hence the empty ones, but lets
 * the tutorial be left out. Only place-router is marked as trending; itemOf reports false for the
 * others. no-internet has no topic, as is the rule for troubleshooting, so its subCategory is
 * undefined.
 */
export const router: Shelf = {
  hasLinkedGuides: true,
  howTo: [
    {
      key: 'place-router',
      title: 'Find the best place for your router',
      topic: 'SETUP',
      isTrending: true,
      lead: 'Moving it by two metres often does more than a faster contract.',
      steps: [
        ['Central and high', 'A shelf in the hall beats the floor behind the sofa.'],
        ['In the open', 'Not in a cupboard, and away from metal, mirrors and fish tanks.'],
        ['Measure', 'Run a speed check where you work, before and after.'],
      ],
    },
    {
      key: 'guest-network',
      title: 'Set up a guest network',
      topic: 'CYBER_SECURITY',
      lead: 'Visitors get the internet, but not your computers.',
      steps: [
        ['Open the router’s page', 'Its address is on the label.'],
        ['Turn guest access on', 'Give it a password of its own, with WPA2 or WPA3.'],
        ['Move your gadgets there', 'Plugs and lamps that get no updates belong there too.'],
      ],
    },
  ],
  troubleshooting: [
    {
      key: 'no-internet',
      title: 'Connected, but no internet',
      lead: 'Wi-Fi works, and the line behind it doesn’t.',
      steps: [
        ['Ask your provider', 'Look for an outage on their page, over mobile data.'],
        [
          'Restart in order',
          'Unplug modem and router. Start the modem, wait two minutes, then start the router.',
        ],
        ['Leave the reset button alone', 'It erases the details with which the router signs in.'],
      ],
    },
  ],
  lifestyle: [],
  videos: [],
  manuals: [
    {
      key: 'router-quick-start',
      title: 'Router quick start guide',
      topic: 'QUICK_START_GUIDE',
      lead: 'Online in ten minutes.',
      steps: [
        ['Connect', 'Run the cable from the modem to the socket marked WAN, and plug in the power.'],
        ['Join', 'When the light is steady, join the network named on the label.'],
        ['Secure', 'Change the administrator password and turn automatic updates on.'],
      ],
    },
  ],
};

/**
 * Reached by inventory products with the code WASH, which stands for the type WASHERS. The flag
 * matters here only for washer-not-draining, since the how-to list is empty and videos and manuals
 * count as linked anyway. The manual's address ends in washer-manual.pdf and carries no platform.
 * The order of the draining steps matters to the reader: the machine is unplugged and cool before
 * the water is let out, and the water is out before the filter is unscrewed. Steps have no numbers
 * of their own, so their place in the list is what sets that order.
 */
export const washer: Shelf = {
  hasLinkedGuides: true,
  howTo: [],
  troubleshooting: [
    {
      key: 'washer-not-draining',
      title: 'The washer won’t drain',
      lead: 'Usually a coin or a sock is in the pump filter.',
      steps: [
        ['Unplug it and let it cool', 'The water inside may be hot enough to scald.'],
        [
          'Let the water out',
          'Put towels and a flat dish under the flap at the bottom, and open the small hose.',
        ],
        ['Clean the filter', 'Unscrew it slowly, take out what is in it, and screw it back tightly.'],
        ['Check the hose', 'It must not be kinked behind the machine.'],
      ],
    },
  ],
  lifestyle: [],
  videos: [
    {
      key: 'fresh-washer',
      title: 'Keep the drum fresh',
      topic: 'MAINTENANCE',
      lead: 'Five minutes a month.',
      steps: [
        ['Wipe the seal', 'Look into its fold, too.'],
        ['Rinse the drawer', 'It comes out when you press its tab.'],
        ['Wash hot and empty', 'Afterwards leave the door ajar.'],
      ],
    },
  ],
  manuals: [
    {
      key: 'washer-manual',
      title: 'Washer user manual',
      topic: 'USER_GUIDE',
      lead: 'Installation and daily use.',
      steps: [
        ['Before the first wash', 'Remove the transport bolts at the back, and level the feet.'],
        ['Loading', 'Empty all pockets. Leave the width of a hand free at the top of the drum.'],
        ['Detergent', 'Dose by the hardness of your water. More makes nothing cleaner.'],
      ],
    },
  ],
};
