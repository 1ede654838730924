/*
 * Checks both names of a device: the generic one and the one its user knows it by.
 */
import { deviceNameFormatter } from './deviceNameFormatter';
import { VLQ_SUFFIX } from './vlqFormatter';

// An empty nickname counts as chosen and hides "den", whereas null lets `bestName` speak; a name
// that holds an IP address gives way to the generic one.
test.each([
  [{ nickname: 'Kitchen', friendlyName: 'Speaker 2' }, 'Speaker 2', 'Kitchen'],
  [{ nickname: '', bestName: 'den', vendor: 'Orbelin' }, 'Orbelin', ''],
  [
    { nickname: null, bestName: 'host-10.0.0.7', bestMake: 'Orbelin', bestModel: 'Nova PRO' },
    'Orbelin Nova Pro',
    'Orbelin Nova Pro',
  ],
  [{ bestName: 'den-tv', bestMake: 'Orbelin', bestModel: 'Orbelin View' }, 'Orbelin View', 'den-tv'],
  [
    { bestName: `CorasIPHONE-two${VLQ_SUFFIX}`, bestType: 'VOICE_CONTROL' },
    'Voice control',
    'Coras iPhone Two',
  ],
  [{ bestName: `dsldevice${VLQ_SUFFIX}`, vendor: 'Lumen', bestType: 'ROUTER' }, 'Lumen Router', 'Modem'],
  [{}, '', ''],
])('%j is a "%s" that its user calls "%s"', (device, generic, own) => {
  expect([deviceNameFormatter(device), deviceNameFormatter(device, true)]).toEqual([generic, own]);
});
