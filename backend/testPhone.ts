/*
 * Lets tests act as a phone by passing `Request` objects straight to a handler. `change` builds a
 * mutation and sends it through `ask`, and `register` builds on `change` to obtain the tokens that
 * later calls pass as `authorization`.
 */
import { makeHandler } from './handler.ts';

interface Answer {
  // biome-ignore lint/suspicious/noExplicitAny: tests look into answers of every form.
  data?: any;
  errors?: { message: string; extensions: { code: string; details?: { retry: boolean } } }[];
}

type Variables = Record<string, unknown>;

const origin = 'http://127.0.0.1';

/** Talks to the servers as a phone does, without a network in between. */
export function makePhone(handler = makeHandler('a key for tests')) {
  // Without `authorization` the header is left out altogether, as spreading undefined adds
  // nothing.
  async function ask(query: string, variables: Variables = {}, authorization?: string): Promise<Answer> {
    const headers = { 'content-type': 'application/json', ...(authorization && { authorization }) };
    const body = JSON.stringify({ query, variables });
    return (await handler(new Request(`${origin}/graphql`, { method: 'POST', headers, body }))).json();
  }

  // The caller's headers are spread last, so they can replace the content type.
  async function postForm(path: string, form: Record<string, string>, headers = {}): Promise<Response> {
    const body = new URLSearchParams(form).toString();
    const type = { 'content-type': 'application/x-www-form-urlencoded' };
    return handler(new Request(origin + path, { method: 'POST', headers: { ...type, ...headers }, body }));
  }

  return {
    ask,
    postForm,
    get: (path: string, headers = {}) => handler(new Request(origin + path, { headers })),
    /** Runs one field of a mutation with its input. */
    async change(field: string, input: object, selection: string, authorization?: string) {
      // Derives the type from the field: `createAppInstall` gives `CreateAppInstallInput!`. Fields
      // that break this pattern need an entry in `inputTypes`.
      const type = `${field[0]?.toUpperCase()}${field.slice(1)}Input!`;
      const query = `mutation ${field}($input: ${inputTypes[field] ?? type}) { ${field}(input: $input) { ${selection} } }`;
      const { data, errors } = await ask(query, { input }, authorization);
      // Only the first error is reported; a refusal leaves `code` set instead of throwing.
      return { result: data?.[field], code: errors?.[0]?.extensions.code, message: errors?.[0]?.message };
    },
    // Calls `this.change`, so it must be called on the phone and not taken out of it.
    async register(lineNumber: string, appBrandingKey = 'arvolt') {
      const input = { hardwareInfo: { uid: 'phone', platform: 'ANDROID', lineNumber }, appBrandingKey };
      const { result, code } = await this.change(
        'createAppInstall',
        input,
        'appInstall { id } appTokenResponse { accessToken refreshToken }',
      );
      const { accessToken, refreshToken } = result?.appTokenResponse ?? {};
      return { code, result, refreshToken: refreshToken as string, install: `Bearer ${accessToken}` };
    },
    async signInAtProvider(username: string, password: string) {
      const form = { grant_type: 'password', username, password };
      return (await postForm('/oauth2/default/v1/token', form)).json();
    },
  };
}

/**
 * Read only when `change` runs, so it may stand below `makePhone`. Without its entry,
 * `submitConsent` would ask for `SubmitConsentInput!`.
 */
const inputTypes: Record<string, string> = {
  consent: 'ConsentInput!',
  submitConsent: 'MiskelEconsentInput!',
};
