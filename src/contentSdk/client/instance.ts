/*
 * Builds the content API and keeps the latest one in a module variable for later callers.
 * `getInstance` decides whether that one still serves, `makeApi` picks the server and gives all
 * gateways the same client, and `reset` forgets the instance.
 */
import { CONTENT_SERVERS } from '@/config/environment';
import {
  NetworkContentItemFeedbackGatewayImpl,
  NetworkContentRequestGatewayImpl,
} from '../gateways/feedbackGateways';
import {
  NetworkHowToContentItemGatewayImpl,
  NetworkTroubleshootingContentItemImpl,
} from '../gateways/guideGateways';
import {
  NetworkLifestyleContentItemGatewayImpl,
  NetworkManualContentItemGatewayImpl,
  NetworkTutorialContentItemGatewayImpl,
  NetworkVideoContentItemGatewayImpl,
} from '../gateways/linkedGateways';
import {
  NetworkDeviceSearchGatewayImpl,
  NetworkSearchContentItemsGatewayImpl,
} from '../gateways/searchGateways';
import { ApiImpl } from './ApiImpl';
import { ContentClient } from './ContentClient';

let current: { api: ApiImpl; environment: string; hasKey: boolean } | undefined;

/** One for the whole process. The first key holds; a client without any gives way to one that has it. */
export function getInstance(apiKey: string, environment = 'production'): ApiImpl {
  const hasKey = apiKey !== '';
  // With nothing kept, the first test is true as well. In one environment, key "a" and then "b"
  // keep the client made with "a".
  if (current?.environment !== environment || (hasKey && !current.hasKey)) {
    current = { api: makeApi(apiKey, environment), environment, hasKey };
  }
  return current.api;
}

/**
 * An instance handed out earlier goes on working with its own client and key.
 */
export function reset(): void {
  current = undefined;
}

function makeApi(apiKey: string, environment: string): ApiImpl {
  // Only these two names are looked up, and others mean production. Looking up any string directly
  // would find an inherited function for "toString".
  const uri =
    CONTENT_SERVERS[environment === 'staging' || environment === 'local' ? environment : 'production'];
  // The arrow function looks up the global `fetch` at each call, so one replaced after the client
  // was built is still used.
  const client = new ContentClient({ uri, apiKey, xVersion: 2, fetcher: (...call) => fetch(...call) });
  return new ApiImpl({
    contentItemFeedbackGateway: new NetworkContentItemFeedbackGatewayImpl(client),
    contentRequestGateway: new NetworkContentRequestGatewayImpl(client),
    deviceSearchGateway: new NetworkDeviceSearchGatewayImpl(client),
    howToContentItemGateway: new NetworkHowToContentItemGatewayImpl(client),
    lifestyleContentItemGateway: new NetworkLifestyleContentItemGatewayImpl(client),
    manualContentItemGateway: new NetworkManualContentItemGatewayImpl(client),
    searchContentItemsGateway: new NetworkSearchContentItemsGatewayImpl(client),
    troubleshootingContentItemGateway: new NetworkTroubleshootingContentItemImpl(client),
    tutorialContentItemGateway: new NetworkTutorialContentItemGatewayImpl(client),
    videoContentItemGateway: new NetworkVideoContentItemGatewayImpl(client),
  });
}
