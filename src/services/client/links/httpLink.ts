/*
 * Ends the link chain by sending operations to SERVER_GATEWAY through gatewayFetch.
 */
import { BaseHttpLink } from '@apollo/client/link/http';
import { SERVER_GATEWAY } from '@/config/environment';
import { gatewayFetch } from './gatewayFetch';

export const httpLink = new BaseHttpLink({ uri: SERVER_GATEWAY, fetch: gatewayFetch });
