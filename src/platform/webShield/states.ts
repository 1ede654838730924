/** The states of the profile, where no native module tells its own values. */
export const states = {
  Connected: 'connected',
  Connecting: 'connecting',
  Disconnecting: 'disconnecting',
  Disconnected: 'disconnected',
  NoInternet: 'noInternet',
  Invalid: 'invalid',
  Reasserting: 'reasserting',
};
