/*
 * Holds the texts of the attack sections in the order they are shown, with a longer list on
 * Android. SecurityDetailView draws one section per entry and compares securityName with the name
 * it was given to find where to scroll. The list and its localized texts are built once, when the
 * module loads.
 */
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { HttpInjection, ManInTheMiddle, SslStrip, WeakWifiSetting } from '../wifiSdk';

const title = localize('TITLE');

interface Attack {
  /** The check that finds it. */
  securityName?: string;
  /**
   * Also the React key of the section, so two entries must not share a heading, in translation
   * either.
   */
  heading: string;
  body: string;
}

/**
 * These names must be the very constants the checks report, as the match is by equality. An entry
 * with another spelling would still be drawn but never scrolled to.
 */
const onBothSystems: Attack[] = [
  {
    securityName: HttpInjection,
    heading: title('HTTP injection'),
    body: title(
      'When you open a website, your browser sends a request and the server sends back a response. An attacker on the same network can catch that response on its way to you and add malicious code to it. Your browser runs the code as if it came from the website. It can then show false content, lead you to harmful pages or steal what you type.',
    ),
  },
  {
    securityName: ManInTheMiddle,
    heading: title('Man-in-the-Middle'),
    body: title(
      'This attack involves three parties: you, the service you are using, and an attacker placed secretly between you. The attacker is after passwords, card numbers and private messages, and can read or change them as they pass. Typical methods are taking over a router, posing as the network’s gateway and presenting forged certificates.',
    ),
  },
  {
    securityName: SslStrip,
    heading: title('SSL stripping'),
    body: title(
      'HTTPS encrypts what passes between you and a website, while HTTP sends it as readable text. Many visits begin with HTTP and are then redirected to HTTPS. An attacker intercepts this first redirection and keeps your connection on HTTP. The attacker then sits between you and the server, and sees everything you send.',
    ),
  },
];

/**
 * The second entry has no securityName, so it never equals the name asked for and the page doesn't
 * move to it by itself.
 */
const onAndroid: Attack[] = [
  {
    securityName: WeakWifiSetting,
    heading: title('Packet sniffing (Weak Wi-Fi Settings)'),
    body: title(
      'Your data travels over Wi-Fi in small packets. On a network with no password or with weak encryption, anyone nearby can capture these packets. They can reveal the pages you visit, the cookies that keep you signed in and even your passwords.',
    ),
  },
  {
    heading: title('Fake Wi-Fi hotspots'),
    body: title(
      'An attacker can set up a hotspot with a reputable name, or one that looks like the network of a café, hotel or airport. It works like any other, so nothing seems wrong. Everything you send through it is collected by its owner. Ask for the exact name of a public network before you join it.',
    ),
  },
];

/**
 * Android gets five sections and other systems three, the shared ones first. There, asking for
 * WeakWifiSetting finds no section and the page stays where it is.
 */
export const attacks = isAndroid ? [...onBothSystems, ...onAndroid] : onBothSystems;
