/*
 * Holds ten how-to articles for phones as plain data: building the array is all that runs here. An
 * article has a key, a title, a topic, a lead and five steps, and some add a tip. A step is a pair
 * of a heading and a text, where the text is either one string for every reader or an object with
 * one string for ANDROID and one for IOS. Articles point to each other through the keys in
 * `related`, which are looked up only when a page or a query asks for them.
 */
import type { Article } from './article.ts';

/**
 * Keys serve as page names and as link targets, so renaming one means changing each `related` list
 * that holds it; `relatedTo` drops an unknown key without an error. A key must also be unique over
 * all shelves, because one map holds them all. Links run one way: 'screen-lock' names 'back-up',
 * but 'back-up' doesn't name 'screen-lock'. Steps get their numbers from their position, so their
 * order is the order of work. The search reads title, lead and steps but not the tip:
 * "synchronised", which stands only in the tip of 'free-space', doesn't find that article.
 */
export const phoneHowTo: Article[] = [
  {
    key: 'move-to-new-phone',
    title: 'Move everything to a new phone',
    topic: 'GETTING_STARTED',
    lead: 'Photos, messages and apps come along in about an hour. Keep the old phone until you have checked them.',
    steps: [
      [
        'Charge both phones',
        'Plug them in and join the same Wi-Fi. A transfer that runs out of power starts again from the beginning.',
      ],
      [
        'Back up the old phone',
        'Make a fresh backup, even if you mean to copy directly. It is your way back if anything goes missing.',
      ],
      [
        'Start the new phone',
        {
          ANDROID:
            'When it asks whether to copy apps and data, choose Next. A cable between the phones is fastest.',
          IOS: 'Hold it beside the old phone and follow the set-up card that appears there.',
        },
      ],
      [
        'Move your number',
        'Put your SIM card in, or choose to transfer the eSIM. Then make a call to see that it works.',
      ],
      [
        'Check before you erase',
        'Open your banking, chat and sign-in code apps. These often need the old phone one last time.',
      ],
    ],
    tip: 'Erase the old phone only after a week without missing anything.',
    related: ['back-up', 'screen-lock'],
  },
  {
    key: 'screenshot',
    title: 'Take a screenshot',
    topic: 'GETTING_STARTED',
    lead: 'A picture of an error message tells an expert more than any description.',
    steps: [
      ['Show what you want to keep', 'Scroll until the whole message is on the screen.'],
      [
        'Press two buttons',
        {
          ANDROID: 'Press Power and Volume down together, and let go at once.',
          IOS: 'Press the side button and Volume up together, and let go at once.',
        },
      ],
      [
        'Trim it',
        'Tap the small picture in the corner. Drag its edges to cut away what nobody else should see.',
      ],
      ['Send it', 'Tap Share and choose a person or an app.'],
      ['Find it later', 'It is in your photos, in the album Screenshots.'],
    ],
    tip: 'Banking and film apps may forbid screenshots. A black picture there is no fault.',
    related: ['larger-text', 'free-space'],
  },
  {
    key: 'join-wifi',
    title: 'Connect to a Wi-Fi network',
    topic: 'CONNECTIVITY',
    lead: 'On Wi-Fi, backups and updates cost none of your mobile data.',
    steps: [
      [
        'Find name and password',
        'At home both are usually on a label under the router. In a café, ask for the exact name.',
      ],
      [
        'Open the list of networks',
        {
          ANDROID: 'Go to Settings, Network & internet, Internet, and turn Wi-Fi on.',
          IOS: 'Go to Settings, Wi-Fi, and turn it on.',
        },
      ],
      [
        'Choose the network',
        'If there are two with nearly the same name, the one ending in 5G is faster and the other reaches further.',
      ],
      ['Type the password', 'Capitals count. Watch out for O and 0, and for l and 1.'],
      [
        'Open a web page',
        'Hotels and trains show a sign-in page first. Until you accept it, apps stay offline.',
      ],
    ],
    tip: 'Your phone remembers the network and joins it by itself next time.',
    related: ['pair-bluetooth', 'back-up'],
  },
  {
    key: 'pair-bluetooth',
    title: 'Pair Bluetooth headphones',
    topic: 'CONNECTIVITY',
    lead: 'You pair them once. After that they connect when you switch them on.',
    steps: [
      ['Charge the headphones', 'Many refuse to pair when their battery is nearly empty.'],
      [
        'Make them visible',
        'Hold their power or pairing button for five seconds, until a light blinks quickly.',
      ],
      [
        'Look for them',
        {
          ANDROID: 'Go to Settings, Connected devices, Pair new device.',
          IOS: 'Go to Settings, Bluetooth, and wait for the list to fill.',
        },
      ],
      ['Tap their name', 'If you are asked for a code and their manual names none, try 0000.'],
      [
        'Play something',
        'No sound? They may still be talking to a tablet or laptop nearby. Turn Bluetooth off there.',
      ],
    ],
    related: ['join-wifi', 'quiet-nights'],
  },
  {
    key: 'back-up',
    title: 'Back up your phone',
    topic: 'DATA_MANAGEMENT',
    lead: 'A repair may erase your phone. With a backup that costs you an hour, not your photos.',
    steps: [
      ['Join Wi-Fi and plug in', 'The first backup can be many gigabytes. Later ones only add what is new.'],
      [
        'Open the backup settings',
        {
          ANDROID: 'Go to Settings, System, Backup.',
          IOS: 'Go to Settings, tap your name, and open the cloud backup.',
        },
      ],
      ['Start it', 'Tap Back up now, and leave the phone alone until it shows today’s date.'],
      ['Check photos and chats', 'Both often have a backup switch of their own, inside their app.'],
      [
        'Know your password',
        'A backup is of no use without the account that holds it. Try signing in on another device.',
      ],
    ],
    tip: 'Leave the automatic backup on: it runs at night, while the phone charges.',
    related: ['free-space', 'move-to-new-phone'],
  },
  {
    key: 'free-space',
    title: 'Free up storage space',
    topic: 'DATA_MANAGEMENT',
    lead: 'A phone needs about a tenth of its storage free to stay quick and to install updates.',
    steps: [
      [
        'See what takes the room',
        { ANDROID: 'Go to Settings, Storage.', IOS: 'Go to Settings, General, Storage.' },
      ],
      [
        'Start with videos',
        'One minute of video is as large as fifty photos. Back them up, then delete the longest.',
      ],
      ['Remove downloads', 'Look in your film, music and podcast apps for things that you have finished.'],
      ['Remove apps that you don’t use', 'Apps that you paid for can be installed again free of charge.'],
      [
        'Empty the bin',
        'Deleted photos keep their room for thirty days, until you empty the album of deleted items.',
      ],
    ],
    tip: 'If your photos are synchronised, deleting one on the phone deletes it everywhere.',
    related: ['back-up', 'save-battery'],
  },
  {
    key: 'save-battery',
    title: 'Make the battery last all day',
    topic: 'SETTINGS',
    lead: 'The screen, a weak signal and one or two busy apps use most of a charge.',
    steps: [
      [
        'Find the hungry apps',
        'Go to Settings, Battery. An app near the top that you hardly use is working in the background.',
      ],
      [
        'Hold them back',
        {
          ANDROID: 'Tap the app and turn off its background usage.',
          IOS: 'Go to Settings, General, Background App Refresh, and turn the app off.',
        },
      ],
      ['Dim the screen', 'Turn on automatic brightness, and let the screen lock after thirty seconds.'],
      ['Prefer Wi-Fi', 'Searching for a weak mobile signal costs far more than Wi-Fi does.'],
      [
        'Use the saving mode on long days',
        'Turn it on in the morning. At ten per cent there is little left to save.',
      ],
    ],
    tip: 'Closing all apps saves nothing: starting them again costs more.',
    related: ['quiet-nights', 'free-space'],
  },
  {
    key: 'screen-lock',
    title: 'Set a screen lock',
    topic: 'ACCOUNT_MANAGEMENT',
    lead: 'Your phone can reset every password that you have. The lock is what protects them.',
    steps: [
      [
        'Open the lock settings',
        {
          ANDROID: 'Go to Settings, Security & privacy, Device unlock.',
          IOS: 'Go to Settings and open the passcode settings.',
        },
      ],
      ['Choose six digits or more', 'No birthday, and not the PIN of your bank card.'],
      ['Add your finger or face', 'Then you rarely type the code where others can watch.'],
      ['Hide message previews', 'Otherwise sign-in codes can be read on the locked screen.'],
      [
        'Turn on finding your phone',
        'It lets you ring, lock or erase the phone from any browser, but only if it was on before the loss.',
      ],
    ],
    related: ['back-up', 'quiet-nights'],
  },
  {
    key: 'quiet-nights',
    title: 'Silence notifications at night',
    topic: 'ALERTS_AND_NOTIFICATIONS',
    lead: 'Sleep undisturbed, and stay within reach of the people who matter.',
    steps: [
      [
        'Open Do Not Disturb',
        { ANDROID: 'Go to Settings, Modes, Do Not Disturb.', IOS: 'Go to Settings, Focus, Do Not Disturb.' },
      ],
      ['Set a schedule', 'From half an hour before bed until you get up. Weekends can have their own.'],
      ['Let your family through', 'Add them under People. Their calls ring as always.'],
      ['Allow repeated calls', 'Somebody who calls twice within a few minutes gets through.'],
      ['Try your alarm', 'Alarms should still ring. Set one for a minute from now to be sure.'],
    ],
    related: ['save-battery', 'larger-text'],
  },
  {
    key: 'larger-text',
    title: 'Make text larger and clearer',
    topic: 'DISPLAY_AND_VISUALS',
    lead: 'One setting changes the text in nearly every app.',
    steps: [
      [
        'Open the text settings',
        {
          ANDROID: 'Go to Settings, Display, Display size and text.',
          IOS: 'Go to Settings, Display & Brightness, Text Size.',
        },
      ],
      ['Move the slider', 'Hold the phone as you usually do, and stop when the sample reads without effort.'],
      ['Try bold text', 'It often helps more than another step in size, and takes less room.'],
      ['Raise the contrast', 'Under Accessibility you can darken pale text and outlines.'],
      ['Magnify now and then', 'The zoom shortcut under Accessibility enlarges anything, pictures too.'],
    ],
    related: ['screenshot', 'quiet-nights'],
  },
];
