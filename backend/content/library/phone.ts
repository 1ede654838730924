/*
 * Puts together the shelf for smartphones. The how-to and troubleshooting guides come from modules
 * of their own, while the lifestyle articles, videos, manuals and the tutorial are written out
 * here. The finished shelf is data only: coverageOf chooses it by the device's type, and the pages
 * and content items are made from its articles. Keys share one library with the other shelves, so
 * a key used here must not occur in the imported guides or on the shelves for the home.
 */
import type { Shelf } from './article.ts';
import { phoneHowTo } from './phoneHowTo.ts';
import { phoneTroubleshooting } from './phoneTroubleshooting.ts';

/**
 * Both simulated phones have the code SMPH and so get the smartphone shelf, whichever system they
 * run. The test models for failing manuals, tutorial and feedback use it too, so those sections
 * need content here for the failure to be told from an empty shelf. The steps written here are
 * plain strings and read the same on both systems; where the systems differ, a step takes a record
 * with a text for ANDROID and one for IOS. hasLinkedGuides is not set, so the imported guides
 * count as our own. The tutorial's steps are empty because its page gathers the guides.
 */
export const phone: Shelf = {
  howTo: phoneHowTo,
  troubleshooting: phoneTroubleshooting,
  lifestyle: [
    {
      key: 'evening-photos',
      title: 'Better photos after sunset',
      topic: 'PHOTOGRAPHY',
      isTrending: true,
      lead: 'The half hour after sunset is the kindest light of the day, if you hold still.',
      steps: [
        ['Wipe the lens', 'Streaks around lamps are fingerprints, not the camera.'],
        [
          'Lean on something',
          'In the dark the camera collects light for seconds. A wall or a table is as good as a tripod.',
        ],
        ['Turn the brightness down', 'Tap the sky and drag downwards. Night should look like night.'],
        ['Walk, don’t zoom', 'The main lens gathers far more light than the others.'],
      ],
    },
    {
      key: 'travel',
      title: 'Get your phone ready for a trip',
      topic: 'TRAVEL',
      isTrending: true,
      lead: 'Ten minutes at home save a bad hour at the airport.',
      steps: [
        [
          'Ask what roaming costs',
          'Ships and planes have their own, dear networks, even close to the coast.',
        ],
        ['Download maps and tickets', 'Then try them in flight mode.'],
        ['Write down two numbers', 'Your carrier’s and your bank’s, on paper, in case the phone is lost.'],
        ['Carry the power bank with you', 'Spare batteries may not travel in checked luggage.'],
      ],
    },
    {
      key: 'scam-texts',
      title: 'Spot a scam text in ten seconds',
      topic: 'CYBER_SECURITY',
      isTrending: true,
      lead: 'They all want the same: that you act before you think.',
      steps: [
        ['It hurries you', 'A parcel that goes back today, an account that closes tonight.'],
        ['It brings its own link', 'Leave it. Open the company’s app, or type its address yourself.'],
        ['It asks for a code', 'Nobody honest asks for a sign-in code that was sent to you.'],
        [
          'If you have answered',
          'Call your bank on the number on your card, then change the password that you gave away.',
        ],
      ],
    },
    {
      key: 'daily-walk',
      title: 'Turn steps into a habit',
      topic: 'FITNESS',
      lead: 'Your phone counts them already.',
      steps: [
        ['Look at last month', 'Add a thousand steps to your average, and no more.'],
        ['Tie it to something', 'Take one call a day on foot.'],
        ['Count weeks', 'One lazy day spoils no week.'],
      ],
    },
    {
      key: 'first-phone',
      title: 'A child’s first phone',
      topic: 'FAMILY',
      lead: 'Set it up together, before the first evening.',
      steps: [
        ['Make a child’s account', 'Then new apps and purchases wait for your yes.'],
        ['Agree where it sleeps', 'In the kitchen, beside yours.'],
        ['Promise to stay calm', 'A child who fears losing the phone won’t tell you about a nasty message.'],
      ],
    },
    {
      key: 'family-portraits',
      title: 'Portraits that people want to keep',
      topic: 'PHOTOGRAPHY',
      lead: 'A window is all the studio that you need.',
      steps: [
        ['Turn faces to the light', 'Switch the ceiling lamp off.'],
        ['Go to eye level', 'For children and dogs that means kneeling.'],
        ['Keep shooting', 'The best picture comes just after the pose.'],
      ],
    },
  ],
  videos: [
    {
      key: 'screen-protector',
      title: 'Fit a screen protector without bubbles',
      topic: 'MAINTENANCE',
      isTrending: true,
      lead: 'Dust is the only enemy.',
      steps: [
        ['Clean', 'Wipe the screen wet, then dry.'],
        ['Lift the dust', 'Dab the whole glass with a piece of tape.'],
        ['Make a hinge', 'Line the protector up and tape it along one side.'],
        ['Let it fall', 'Peel, fold it over, and smooth from the middle outwards.'],
      ],
    },
    {
      key: 'steady-video',
      title: 'Film steady video by hand',
      topic: 'VIDEO_PRODUCTION',
      isTrending: true,
      lead: 'No gear needed.',
      steps: [
        ['Two hands', 'Keep your elbows against your ribs.'],
        ['Soft knees', 'Walk slowly, rolling from heel to toe.'],
        ['Short takes', 'Ten seconds of one thing, then the next.'],
      ],
    },
    {
      key: 'home-screen',
      title: 'Tidy your home screen',
      topic: 'SETUP',
      lead: 'One page is enough.',
      steps: [
        ['Hold an app', 'Wait until you can move it.'],
        ['Make folders', 'Drop one app onto another.'],
        ['Mind your thumb', 'The four that you use most go in the bottom row.'],
      ],
    },
  ],
  manuals: [
    {
      key: 'phone-quick-start',
      title: 'Phone quick start guide',
      topic: 'QUICK_START_GUIDE',
      lead: 'From the box to the first call.',
      steps: [
        ['Insert the SIM card', 'Push the pin into the hole beside the tray. The card fits one way only.'],
        ['Charge', 'Use the cable from the box and a charger of 20 watts or more.'],
        ['Switch on', 'Hold the button on the right side until the logo shows.'],
        ['Set up', 'Choose a language, join Wi-Fi, sign in and set a screen lock.'],
      ],
    },
    {
      key: 'phone-manual',
      title: 'Phone user manual',
      topic: 'USER_GUIDE',
      lead: 'Use, care and safety.',
      steps: [
        ['Buttons', 'The side button wakes and locks the phone. The two others set the volume.'],
        ['Battery', 'Charge between 0 and 35 degrees Celsius. Never use a phone whose battery is swollen.'],
        ['Cleaning', 'Unplug it and use a soft, slightly damp cloth. Keep liquids out of the openings.'],
        ['Updates', 'Install them when they are offered: they close security holes.'],
        ['Disposal', 'Erase the phone and take it to a collection point for electronics.'],
      ],
    },
  ],
  tutorial: {
    key: 'phone-help',
    title: 'Help for your phone',
    lead: 'What would you like to do?',
    steps: [],
  },
};
