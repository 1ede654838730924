// For tests of the start itself, which need a second store: it reads what the first one has left on the phone.
export { makeStore, startStore } from '@/app/store/store';
