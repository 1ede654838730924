// Tells of a missing Chromium once, and before a build.
import { findChromium } from './chromium.ts';

findChromium();
