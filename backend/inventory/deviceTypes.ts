/** In the order of the content service's types, whose numbers they share. No plan covers drones. */
const names = `REFR Refrigerators, DRYE Dryers, WASH Washers, WADR Washer and Dryer Combos, RANG Ranges,
  COOK Cooktops, WAOV Wall Ovens, DISH Dishwashers, MICR Microwaves, ROVA Robotic Vacuums,
  SMAP Small Appliances, CAME Cameras, CAMC Camcorders, DRON Drones, CSRE Car Stereo Receivers,
  GPNA GPS Navigation, CASE Car Security, BUDC Back-up and Dash Cameras, CVMP Car Video and Media Players,
  LAPT Laptops, DESK Desktops, MONI Monitors, STOR Storage, COAC Computer Accessories,
  EXEQ Exercise Equipment, SMSC Smart Scales, HTSY Home Theater Systems, SOUN Soundbars,
  BRPL Blu-ray Players, PROJ Projectors, SMPL Streaming Media Players, SMPH Smartphones, PRIN Printers,
  BLSP Bluetooth Speakers, SMSP Smart Speakers, SMDI Smart Displays, SMLI Smart Lighting,
  SPOU Smart Plugs and Outlets, SMFA Smart Fans, SMSW Smart Switches, SMTH Smart Thermostats,
  SSPR Smart Sprinklers, HOSE Home Security, BLTR Bluetooth Trackers, TABL Tablets, SMTV Smart TVs,
  CONS Consoles, VGAC Video Game Accessories, SMAR Smartwatches, VIRE Virtual Reality,
  HEMO Heart-rate Monitors, SMRI Smart Rings, SUNG Sunglasses, HEAD Headphones, ROUT Routers,
  MOGA Modems and Gateways, NEEX Network Extenders, UWFA USB Wi-Fi Adapters, HOTS Hotspots`;

const mobile = ['SMPH', 'TABL', 'SMAR'];
const portable = [...mobile, 'LAPT', 'CAME', 'CAMC', 'HEAD', 'BLSP', 'VIRE', 'HEMO', 'SMRI'];
const supportOnly = ['SUNG', 'COAC', 'BLTR'];

export const homeDeviceTypes = names
  .split(/,\s+/)
  .map((entry, id) => {
    const code = entry.slice(0, 4);
    const coverages = {
      hasAccidentalDamage: portable.includes(code),
      hasMechanicalDamage: !supportOnly.includes(code),
      hasLoss: false,
      hasTheft: false,
    };
    return { id, code, name: entry.slice(5), coverages };
  })
  .filter(({ code }) => code !== 'DRON');

export type DeviceType = (typeof homeDeviceTypes)[number];

export const mobileDeviceTypes: DeviceType[] = homeDeviceTypes
  .filter(({ code }) => mobile.includes(code))
  .map((type) => ({
    ...type,
    coverages: { ...type.coverages, hasLoss: type.code === 'SMPH', hasTheft: true },
  }));
