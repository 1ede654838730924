/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { request } from 'node:http';
import { buildSchema, getNamedType, isObjectType } from 'graphql';
import { brandColor } from '@/ui/theme/tenantColors';
import { makeHandler } from './handler.ts';
import { listen } from './listen.ts';
import { brandings, earlierInstall, seedPassword } from './seed.ts';
import { makePhone } from './testPhone.ts';

const tokenPair = 'tokenResponse { accessToken refreshToken }';
/**
 * What the tests select after a user has signed in or registered; the access token in it opens
 * queries of the user's realm.
 */
const userPayload = 'user { id email } userTokenResponse { accessToken }';
/**
 * Needs the token of an install. The tests use it as a probe of whether an install's token is
 * still accepted.
 */
const appInstall =
  '{ appInstall { consumerDevice { lineNumber } user { email emailVerified whitelisted } } }';
/**
 * The counterpart for the user's realm: it opens with a user's token and not with an install's.
 */
const contract = '{ contractPdf { fileContent } }';
/**
 * Waits for an answer and gives the code of its first error, or undefined if there was none, so
 * that toBeUndefined means that the request went through.
 */
const codeOf = async (answer: Promise<{ errors?: { extensions: { code: string } }[] }>) =>
  (await answer).errors?.[0]?.extensions.code;

describe('tokens', () => {
  test('are good for their own realm only', async () => {
    const phone = makePhone();
    const { install } = await phone.register('2025550100', 'tolvend_skelvo_plus');
    const userInfo = { email: 'hana@example.com', password: seedPassword };
    const { result } = await phone.change('signInToUser', { userInfo }, userPayload, install);
    const user = `Bearer ${result.userTokenResponse.accessToken}`;

    expect(await codeOf(phone.ask(appInstall, {}, install))).toBeUndefined();
    expect(await codeOf(phone.ask(contract, {}, user))).toBeUndefined();
    // Each pair is wrong in one way: no token, a token of the other realm in both directions, a
    // signature with one character too many, another scheme, and a made-up token. The last one has
    // the three parts that a token needs, so its shape alone doesn't give it away.
    for (const [query, authorization] of [
      [appInstall, undefined],
      [appInstall, user],
      [contract, install],
      [appInstall, `${install}x`],
      [appInstall, install.replace('Bearer', 'Okta')],
      [appInstall, 'Bearer a.b.c'],
    ] as const) {
      expect(await codeOf(phone.ask(query, {}, authorization))).toBe('unauthorized');
    }
  });

  test('expire, and a refresh token trades for a new pair until that one is used', async () => {
    const phone = makePhone();
    const { install, refreshToken } = await phone.register('2025550181');
    // The argument is worked out while the spy still passes calls on, so the clock is set to the
    // real time plus 6 seconds and stands still there. That is enough for the token of this number
    // to expire.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6000);
    expect(await codeOf(phone.ask(appInstall, {}, install))).toBe('unauthorized');

    const { result } = await phone.change('refreshToken', { refreshToken }, tokenPair);
    const { accessToken, refreshToken: next } = result.tokenResponse;
    expect(await codeOf(phone.ask(appInstall, {}, `Bearer ${accessToken}`))).toBeUndefined();
    const again = async (token: string) =>
      (await phone.change('refreshToken', { refreshToken: token }, tokenPair)).code;
    // Date.now gives the frozen time by now, so the steps add up: the clock stands 606 seconds
    // after the start.
    now.mockReturnValue(Date.now() + 600_000);
    // The first refresh token still works, because the one that replaced it hasn't been used yet.
    expect(await again(refreshToken)).toBeUndefined();
    // Using the successor is what ends the first token: the new pair proves that the earlier
    // answer arrived. The same token is therefore refused in the next step.
    expect(await again(next)).toBeUndefined();
    expect(await again(refreshToken)).toBe('unauthorized');
    // Base64url decoders skip the padding sign, so this would decode to the same signature. It
    // isn't the text that was ended either, so only a comparison of the signatures as texts
    // refuses it.
    expect(await again(`${refreshToken}=`)).toBe('unauthorized');
    // An access token is signed with the same key, but it must not pass for a refresh token.
    expect((await phone.change('refreshToken', { refreshToken: accessToken }, tokenPair)).code).toBe(
      'unauthorized',
    );
    // Date.now is shared by the whole file, so the later tests need the real clock back.
    now.mockRestore();
  });

  test('survive a restart of the servers, and end with the sign-out', async () => {
    // The first phone is dropped after the registration. The second has servers of its own, which
    // know the token only by its signature.
    const { install } = await makePhone().register('2025550100');
    const phone = makePhone();
    expect((await phone.ask(appInstall, {}, install)).data.appInstall.consumerDevice.lineNumber).toBe(
      '2025550100',
    );
    // The sign-out is made with the token that it ends, so the same token is refused right after.
    expect((await phone.change('signout', {}, 'success', install)).result).toEqual({ success: true });
    expect(await codeOf(phone.ask(appInstall, {}, install))).toBe('unauthorized');
    // This handler hasn't seen the sign-out, so the refusal comes from the other key alone.
    expect(await codeOf(makePhone(makeHandler('another key')).ask(appInstall, {}, install))).toBe(
      'unauthorized',
    );
  });

  // The refresh token comes from the seed and not from a registration in this test. The install
  // behind it has to keep its phone number and has no user.
  test('of an earlier native build of the app are taken over', async () => {
    const { refreshToken } = earlierInstall;
    const phone = makePhone();
    const { result } = await phone.change('refreshToken', { refreshToken }, tokenPair);
    const { data } = await phone.ask(appInstall, {}, `Bearer ${result.tokenResponse.accessToken}`);
    expect(data.appInstall).toMatchObject({
      user: null,
      consumerDevice: { lineNumber: earlierInstall.lineNumber },
    });
  });
});

describe('phone numbers with a meaning', () => {
  test('restricted: every answer after the registration', async () => {
    const phone = makePhone();
    // The registration itself succeeds and the refusal starts with the next request. The number is
    // written with country code, brackets and dashes, so the test also shows that its meaning
    // doesn't hang on the spelling.
    const { install } = await phone.register('+1 (202) 555-0180');
    expect(await codeOf(phone.ask(appInstall, {}, install))).toBe('restricted');
  });

  test('retry mark: a whole request fails once', async () => {
    const phone = makePhone();
    const { install } = await phone.register('2025550183');
    // Two fields, so that the test can tell a request that fails as a whole from one in which a
    // single field fails.
    const query = 'query info { appInstall { id } enrollmentStatus { __typename } }';
    const first = await phone.ask(query, {}, install);
    // One error for each of the two fields, both with the mark that tells the app to try again.
    expect(first.errors?.map(({ extensions }) => extensions.details)).toEqual([
      { retry: true },
      { retry: true },
    ]);
    // The same query with the same token goes through the second time, so a client that obeys the
    // mark recovers.
    expect((await phone.ask(query, {}, install)).errors).toBeUndefined();
  });

  test('no install', async () => {
    const phone = makePhone();
    // Three ways to end up without an install: two error codes, and at last an answer with neither
    // a result nor an error.
    expect((await phone.register('2025550184')).code).toBe('ineligible_for_trade_in');
    expect((await phone.register('2025550185')).code).toBe('unknown');
    expect(await phone.register('2025550186')).toMatchObject({ result: null, code: undefined });
  });

  // With the plain number the version decides: 6.0.0 needs no update, 5.10.0 gets a recommendation
  // and 4.9.9 is shut out. The last two numbers bring their result even with version 6.0.0.
  test.each([
    ['2025550100', '6.0.0', undefined],
    ['2025550100', '5.10.0', 'recommended'],
    ['2025550100', '4.9.9', 'restricted'],
    ['2025550187', '6.0.0', 'recommended'],
    ['2025550188', '6.0.0', 'restricted'],
  ])('update for %s with version %s: %s', async (lineNumber, appVersion, upgradeType) => {
    const phone = makePhone();
    const { install } = await phone.register(lineNumber);
    const query = `{ minimumVersion(input: { appVersion: "${appVersion}", osVersion: "16", platform: "ios" }) { upgradeType } }`;
    // When no update is due, minimumVersion itself may be null; the optional chaining turns that
    // into the undefined of the table.
    expect((await phone.ask(query, {}, install)).data.minimumVersion?.upgradeType).toBe(upgradeType);
  });
});

// Asks for the whole feature configuration with each branding and collects the features that were
// on. A field in the schema that no branding switches on fails the test, and so does a set that
// leaves out a field the schema marks as required.
test('every feature is on for some carrier, with everything that the schema promises', async () => {
  const folder = 'backend/schema';
  const schema = buildSchema(
    readdirSync(folder)
      .map((file) => readFileSync(`${folder}/${file}`, 'utf8'))
      .join('\n'),
  );
  // Writes the selection for a type by going down through its fields, for instance speedTestV1 {
  // config { speedUrl } }. Lists and non-null marks are peeled off first, and a type without
  // fields of its own ends the descent with an empty text. The types must not refer back to
  // themselves, or the descent wouldn't end.
  const selectionOf = (typeName: string): string => {
    const type = schema.getType(typeName);
    if (!isObjectType(type)) return '';
    const fields = Object.values(type.getFields());
    return `{ ${fields.map((field) => `${field.name} ${selectionOf(getNamedType(field.type).name)}`).join(' ')} }`;
  };
  const query = `{ featureConfiguration ${selectionOf('FeatureConfiguration')} }`;
  const phone = makePhone();
  // Gathers names over all brandings, since no single one has to have every feature.
  const seen = new Set<string>();
  for (const brandingKey of Object.keys(brandings)) {
    const { install } = await phone.register('2025550100', brandingKey);
    const { data, errors } = await phone.ask(query, {}, install);
    // The branding key stands on both sides only so that a failure names it.
    expect([brandingKey, errors]).toEqual([brandingKey, undefined]);
    // A feature that is off comes as null and doesn't count as seen.
    for (const [name, feature] of Object.entries(data.featureConfiguration)) if (feature) seen.add(name);
  }
  const type = schema.getType('FeatureConfiguration');
  // Should the type be missing from the schema, the right side is false or undefined and the
  // comparison fails instead of passing on two empty lists.
  expect([...seen].sort()).toEqual(isObjectType(type) && Object.keys(type.getFields()).sort());
});

test('addresses in answers follow the server that the app came through', async () => {
  const handler = makeHandler('a key for tests');
  const { install } = await makePhone(handler).register('2025550100');
  const body = JSON.stringify({ query: '{ featureConfiguration { speedTestV1 { config { speedUrl } } } }' });
  const headers = { 'content-type': 'application/json', authorization: install };
  // The headers that a proxy in front of the servers adds: the host that the app called, and the
  // path under which the proxy offers them.
  const forwarded = { 'x-forwarded-host': 'localhost:8081', 'x-forwarded-prefix': '/backend' };
  // Addressed to another host and port than the forwarded ones, so the expected address can only
  // come from the headers.
  const forwardedRequest = new Request('http://127.0.0.1:4000/graphql', {
    method: 'POST',
    headers: { ...headers, ...forwarded },
    body,
  });
  const { data } = await (await handler(forwardedRequest)).json();
  // The prefix goes between the host and the path of the page.
  expect(data.featureConfiguration.speedTestV1.config.speedUrl).toBe(
    'http://localhost:8081/backend/pages/speed-check',
  );
});

// Pairs the branding key that the backend knows with the tenant name that the app's theme knows,
// so that the two sides can't drift apart in their colours.
test.each([
  ['pel_varo', 'z418'],
  ['idrava_protection', 'idravaProtection'],
  ['tarsko_fendric', 'qrvHome'],
  ['ulmora_total_device_protection', 'ulmoraTotalDeviceProtection'],
  ['arvolt', 'qb3'],
])('the pictures for %s are in the colour of its app', async (brandingKey, tenant) => {
  const handler = makeHandler('a key for tests');
  const phone = makePhone(handler);
  const { install } = await phone.register('2025550100', brandingKey);
  const benefits =
    '{ enrollmentStatus { ... on Enrolled { policy { ... on StandardPolicy { benefits { iconUrl } } } } } }';
  const { data } = await phone.ask(benefits, {}, install);
  // The address from the answer is asked as it stands, which also shows that the handler serves
  // the pictures that it names.
  const icon = await handler(new Request(data.enrollmentStatus.policy.benefits[0].iconUrl));
  // Both sides are put in lower case because hex colours may be written either way.
  expect((await icon.text()).toLowerCase()).toContain(`stroke="${brandColor(tenant).toLowerCase()}"`);
});

describe('accounts', () => {
  // No account in the seed has this address, so a test can sign it up on fresh servers.
  const newAccount = { email: 'zoe@example.com', password: 'Quiet-Sea4!' };

  test('a sign-up with the identity provider ends with a signed-in install', async () => {
    const phone = makePhone();
    const oktaInfo = { ...newAccount, appBrandingKey: 'zqh' };
    expect((await phone.change('registerForOkta', { oktaInfo }, 'oktaId')).result.oktaId).toBeTruthy();
    // The same address with another password: it counts as taken, whatever the password.
    const another = { ...oktaInfo, password: 'Windy-Day8!' };
    expect((await phone.change('registerForOkta', { oktaInfo: another }, 'oktaId')).code).toBe('email_taken');
    // A new address, but with a phone number that already belongs to an account.
    const taken = { ...oktaInfo, email: 'new@example.com', lineNumber: '2025550103' };
    expect((await phone.change('registerForOkta', { oktaInfo: taken }, 'oktaId')).code).toBe('phone_taken');

    // The provider takes the address with a prefix in front as the user name.
    const { access_token } = await phone.signInAtProvider(`QB__${newAccount.email}`, newAccount.password);
    const input = { hardwareInfo: { uid: 'phone', platform: 'IOS' }, appBrandingKey: 'zqh' };
    const selection = `appTokenResponse { accessToken } ${userPayload}`;
    // Without the provider's token in the header the mutation is refused, although the account
    // exists.
    expect((await phone.change('registerOrSignInUsingOkta', input, selection)).code).toBe('unauthorized');
    // A function, because the same call is made twice: once while the provider's token is good and
    // once after it was revoked.
    const signIn = () => phone.change('registerOrSignInUsingOkta', input, selection, `Okta ${access_token}`);
    const { result } = await signIn();
    // Read before the revocation and compared at the end, so the last expectation is about the
    // install as it was signed in.
    const { data } = await phone.ask(appInstall, {}, `Bearer ${result.appTokenResponse.accessToken}`);
    await phone.postForm('/oauth2/default/v1/revoke', { token: access_token });
    expect((await signIn()).code).toBe('unauthorized');
    expect(data.appInstall.user).toEqual({
      email: newAccount.email,
      emailVerified: false,
      whitelisted: false,
    });
  });

  // The second run deletes the account on servers that didn't hand out its tokens, so the deletion
  // can't depend on what the first servers remember.
  test.each([
    ['at once', false],
    ['after a restart of the servers', true],
  ])('a deleted account is gone, and its address is free: %s', async (_, restarts) => {
    const before = makePhone();
    const oktaInfo = { ...newAccount, email: 'hana@example.com', appBrandingKey: 'arvolt' };
    // The password is the seed's unless another is given; the last sign-in of the test needs the
    // one of the new account.
    const signIn = (phone: typeof before, password = seedPassword) =>
      phone.signInAtProvider('QB__hana@example.com', password);
    const input = { hardwareInfo: { uid: 'phone', platform: 'IOS' }, appBrandingKey: 'arvolt' };
    const register = (phone: typeof before, token: string) =>
      phone.change(
        'registerOrSignInUsingOkta',
        input,
        `appTokenResponse { accessToken } ${userPayload}`,
        `Okta ${token}`,
      );
    const provider = await signIn(before);
    const { result } = await register(before, provider.access_token);
    const install = `Bearer ${result.appTokenResponse.accessToken}`;

    // From here on this phone is used; after a restart it knows the install only from the token
    // that it is shown.
    const phone = restarts ? makePhone() : before;
    const claims = '{ featureConfiguration { claimTrackingV1 { config { url } } } }';
    const { data } = await phone.ask(claims, {}, install);
    // Cuts off scheme and host, since the phone's own requests take a path. What stays includes
    // the pass in the query of the address.
    const page = data.featureConfiguration.claimTrackingV1.config.url.replace(/^http:\/\/[^/]+/, '');
    // The page has to open before the deletion, or the 403 after it would prove nothing.
    expect((await phone.get(page)).status).toBe(200);

    expect((await phone.change('deleteAccount', {}, 'success', install)).result).toEqual({ success: true });
    // The code is restricted and not unauthorized: the token is still recognised, but its account
    // is gone.
    expect(await codeOf(phone.ask(appInstall, {}, install))).toBe('restricted');
    expect((await phone.get(page)).status).toBe(403);
    expect((await signIn(phone)).error).toBe('invalid_grant');
    // The provider's token was handed out before the deletion and hasn't been revoked by itself;
    // the deletion has to be enough to end it.
    expect((await register(phone, provider.access_token)).code).toBe('unauthorized');

    expect((await phone.change('registerForOkta', { oktaInfo }, 'oktaId')).result?.oktaId).toBeTruthy();
    // The address has an account again, but the old provider token belongs to the deleted one and
    // must not open the new one.
    expect((await register(phone, provider.access_token)).code).toBe('unauthorized');
    const { access_token } = await signIn(phone, newAccount.password);
    expect((await register(phone, access_token)).result.user.email).toBe('hana@example.com');
  });

  test('the identity provider refuses, refreshes and revokes', async () => {
    const phone = makePhone();
    expect((await phone.signInAtProvider('QB__cora@example.com', 'wrong')).error).toBe('invalid_grant');
    // The password is right here, so the refusal comes from the lock on the account and has a code
    // of its own.
    expect((await phone.signInAtProvider('QB__locked@example.com', seedPassword)).error).toBe(
      'access_denied',
    );
    expect((await phone.signInAtProvider('cora@example.net', seedPassword)).error).toBe('invalid_grant');

    const { refresh_token } = await phone.signInAtProvider('QB__cora@example.com', seedPassword);
    const refresh = async (token: string) =>
      (
        await phone.postForm('/oauth2/default/v1/token', {
          grant_type: 'refresh_token',
          refresh_token: token,
        })
      ).json();
    // The first refresh token is traded for its successor here, and both are good until the
    // successor is used.
    const next = await refresh(refresh_token);
    expect(next.access_token).toBeTruthy();
    // Uses the successor, which ends the first refresh token; the next step depends on this order.
    expect((await refresh(next.refresh_token)).access_token).toBeTruthy();
    expect((await refresh(refresh_token)).error).toBe('invalid_grant');
    // The successor was used, but what came after it wasn't, so it would still hold. It is the
    // revocation alone that ends it.
    await phone.postForm('/oauth2/default/v1/revoke', { token: next.refresh_token });
    expect((await refresh(next.refresh_token)).error).toBe('invalid_grant');
  });

  // The app shows these messages as they are, so the test compares the texts and not the codes. An
  // address without an account gets the same answer as a wrong password, while a locked account is
  // told about its lock.
  test.each([
    ['registerUser', 'cora@example.com', 'An account already exists for that email'],
    ['signInToUser', 'zoe@example.com', 'Invalid username or password'],
    ['signInToUser', 'locked@example.com', 'Account is locked due to excessive login attempts'],
  ])('%s of %s: %s', async (field, email, message) => {
    const phone = makePhone();
    const { install } = await phone.register('2025550100', 'tolvend_skelvo_plus');
    const userInfo = { email, password: 'Quiet-Sea4!' };
    expect((await phone.change(field, { userInfo }, userPayload, install)).message).toBe(message);
  });
});

// The code 123456 is accepted once a code has been sent; the other codes below stand for the ways
// in which a check can go wrong.
describe('one-time codes', () => {
  const contactInfo = { email: 'zoe@example.com' };
  const check = (phone: ReturnType<typeof makePhone>, code: string) =>
    phone.change('checkMfaVerificationCode', { code, type: 'EMAIL', contactInfo }, 'success customerToken');
  // Has to come before a check, as the servers take no code for a contact to whom none was sent.
  const send = (phone: ReturnType<typeof makePhone>) =>
    phone.change(
      'sendMfaCode',
      { mfaInput: { appBrandingKey: 'tarsko_fendric', contactInfo, mfaType: 'EMAIL' } },
      'success',
    );

  test('a right code opens the customer record, up to the saved address', async () => {
    const phone = makePhone();
    // No code has been sent yet, so even the right one is refused.
    expect((await check(phone, '123456')).code).toBe('code_invalid');
    await send(phone);
    const { customerToken } = (await check(phone, '123456')).result;
    // The phone may have lost the answer.
    expect((await check(phone, '123456')).result).toMatchObject({ customerToken });

    const query =
      'query($customerToken: String!) { customerContactInfo(customerToken: $customerToken) { contactInfo } }';
    const { data } = await phone.ask(query, { customerToken });
    // The customer's data is in the first part of the token, its header, and not in the claims. A
    // header is encoded but not encrypted, so decoding it is enough.
    const [header] = data.customerContactInfo.contactInfo.split('.');
    expect(JSON.parse(Buffer.from(header, 'base64url').toString())).toMatchObject({
      email: contactInfo.email,
      address_info: { city: 'Portsmouth', zipcode: '03801' },
    });

    const address = { address1: '7 Maple Court', city: 'Burlington', state: 'VT', zip: '05401' };
    const input = {
      address,
      lineNumber: { lineNumber: '2025550100' },
      customerToken,
      email: contactInfo.email,
    };
    expect((await phone.change('updateCustomerInfo', { input }, 'success')).result).toEqual({
      success: true,
    });
    // The token is good, but it was made for another address than the one given, so the change is
    // refused.
    const strangers = { ...input, email: 'hana@example.com' };
    expect((await phone.change('updateCustomerInfo', { input: strangers }, 'success')).code).toBe(
      'wrong_customer',
    );
    // One character more breaks the signature, and the answer has the code for an expired customer
    // token.
    const forged = { ...input, customerToken: `${customerToken}x` };
    expect((await phone.change('updateCustomerInfo', { input: forged }, 'success')).code).toBe(
      'customer_token_expired',
    );
  });

  // Two of the rows are no errors: 333333 gives a check without success, and 444444 a success for
  // which there is no customer token. 987654 has no meaning of its own and is just wrong.
  test.each([
    ['111111', { code: 'code_expired' }],
    ['222222', { code: 'email_verification_locked_message' }],
    ['333333', { result: { success: false, customerToken: null } }],
    ['444444', { result: { success: true, customerToken: null } }],
    ['987654', { code: 'code_invalid' }],
  ])('%s', async (code, expected) => {
    const phone = makePhone();
    await send(phone);
    expect(await check(phone, code)).toMatchObject(expected);
  });

  test('a forgotten password is changed for good', async () => {
    const phone = makePhone();
    const email = 'cora@example.com';
    await phone.change('startPasswordReset', { email, appBrandingKey: 'zqh' }, 'success');
    const reset = (code: string, newPassword: string) =>
      phone.change('resetPassword', { email, code, newPassword }, 'success');
    // A failed try doesn't use up the reset, since the right code is accepted in the next step
    // without a new start.
    expect((await reset('555555', 'Quiet-Sea4!')).message).toBe('Code has expired');
    // Sets the password that the account has already, which is allowed.
    expect((await reset('123456', seedPassword)).result).toEqual({ success: true });
    // A new start is made for the second change, and this one really brings another password.
    await phone.change('startPasswordReset', { email, appBrandingKey: 'zqh' }, 'success');
    expect((await reset('123456', 'Quiet-Sea4!')).result).toEqual({ success: true });
    // Both passwords are tried: the old one has to fail and the new one has to work at the
    // provider, which is where the app signs in. The prefix differs from that in the other tests,
    // and the account is the same.
    expect((await phone.signInAtProvider(`GENQB__${email}`, seedPassword)).error).toBe('invalid_grant');
    expect((await phone.signInAtProvider(`GENQB__${email}`, 'Quiet-Sea4!')).access_token).toBeTruthy();
  });
});

test('the store knows plans by region and number', async () => {
  const phone = makePhone();
  const { install } = await phone.register('2025550100', 'tolvend_vistrel');
  // The region stays AU in each call, so that only the two numbers vary.
  const save = (vistrelNumber: string, invoiceNumber = '5554443') =>
    phone.change(
      'updateInvoiceAndVistrelNumbers',
      { vistrelNumber, invoiceNumber, region: 'AU' },
      'success',
      install,
    );
  expect((await save('AU-011122273280')).result).toEqual({ success: true });
  // A known plan with another invoice number is no error but an answer without success; an unknown
  // plan number is refused with a code.
  expect((await save('AU-011122273280', '0000000')).result).toEqual({ success: false });
  expect((await save('AU-000000000000')).code).toBe('policy_not_found');
  // The digits are those of the known plan, but the number belongs to another region than the one
  // asked for.
  expect((await save('NZ-011122273280')).code).toBe('policy_not_found');
});

test('the paperless choice of a number is kept, and open to no other number', async () => {
  const phone = makePhone();
  const { install } = await phone.register('2025550100', 'pel_varo');
  const query = `{ getMiseklEconsent(input: { level: "MobileNumber", mobileNumber: "2025550100" }) { consented } }`;
  // Before any choice the query has an error instead of a false. The whole list is searched as
  // text, so the test doesn't depend on which part of the error has the name.
  expect(JSON.stringify((await phone.ask(query, {}, install)).errors)).toContain('miskel_econsent_not_found');
  const params = {
    date: '2026-12-26T10:00:00+01:00',
    level: 'Account',
    mobileNumber: '2025550100',
    consented: 'Yes',
  };
  await phone.change('submitConsent', { params }, 'success', install);
  // Another install with another number on the same servers, where the choice of the first one is
  // stored.
  const { install: stranger } = await phone.register('2025550143', 'pel_varo');
  expect((await phone.ask(query, {}, stranger)).errors?.[0]?.extensions.code).toBe('forbidden');
  // The stranger names the number of the first install. The refusal alone isn't enough, so the
  // owner asks again afterwards and still has to get Yes.
  const byMail = { params: { ...params, consented: 'No' } };
  expect((await phone.change('submitConsent', byMail, 'success', stranger)).code).toBe('forbidden');
  expect((await phone.ask(query, {}, install)).data.getMiseklEconsent).toEqual({ consented: 'Yes' });
  // A date that can't be read is refused, even from the install that owns the number.
  const undated = { params: { ...params, date: 'yesterday' } };
  expect((await phone.change('submitConsent', undated, 'success', install)).code).toBe('unknown');
});

describe('pages', () => {
  // Registers an install and takes the pass for its claims pages from the tracking address in its
  // features. The pass is the query of that address with its question mark, so it can be put
  // behind a path, and more parameters follow with an ampersand.
  async function withClaimsPages(phone: ReturnType<typeof makePhone>) {
    const { install, result } = await phone.register('2025550100');
    const query = '{ featureConfiguration { claimTrackingV1 { config { url } } } }';
    const { data } = await phone.ask(query, {}, install);
    return {
      install,
      id: result.appInstall.id,
      pass: new URL(data.featureConfiguration.claimTrackingV1.config.url).search,
    };
  }

  test('a filed claim shows on the tracking page of the same install, as text', async () => {
    const phone = makePhone();
    // Both installs have the same phone number, so the empty page of the other one shows that
    // claims belong to the install and not to the number.
    const [own, other] = [await withClaimsPages(phone), await withClaimsPages(phone)];
    // The details contain markup, which has to come back escaped on the tracking page.
    const form = { problem: 'Cracked screen', date: '2026-12-24', details: '<script>alert(1)</script>' };
    const filed = await (await phone.postForm(`/pages/claims/file${own.pass}`, form)).text();
    expect(filed).toContain('takeSurvey');
    const tracked = await (await phone.get(`/pages/claims/track${own.pass}`)).text();
    expect(tracked).toContain('Cracked screen, Dec 24, 2026, &lt;script&gt;alert(1)');
    // Looks for the script together with its call, since the page may have scripts of its own.
    expect(tracked).not.toContain('<script>alert');
    expect(await (await phone.get(`/pages/claims/track${other.pass}`)).text()).toContain('No claims yet');
    // In a browser there is no app to talk to, so the page must leave out the call for the survey.
    const inBrowser = await (await phone.get(`/pages/claims/track${own.pass}&inBrowser=true`)).text();
    expect(inBrowser).not.toContain('takeSurvey');
  });

  test('a form that is sent twice files one claim', async () => {
    const phone = makePhone();
    const { pass } = await withClaimsPages(phone);
    // The first two forms are alike and the third differs in the problem, so three sendings have
    // to leave two claims.
    for (const problem of ['Cracked screen', 'Cracked screen', 'Water damage']) {
      await phone.postForm(`/pages/claims/file${pass}`, { problem, date: '2026-12-24' });
    }
    const tracked = await (await phone.get(`/pages/claims/track${pass}`)).text();
    // A claim is counted by its heading. Without any heading the match is null, which fails the
    // expectation too.
    expect(tracked.match(/<h2>Claim /g)).toHaveLength(2);
  });

  test('claims pages open for no name, no altered pass and no pass of a signed-out install', async () => {
    const phone = makePhone();
    const [own, other] = [await withClaimsPages(phone), await withClaimsPages(phone)];
    // Only the first install signs out. The second stays signed in, so its altered pass is refused
    // for the alteration alone.
    await phone.change('signout', {}, 'success', own.install);
    // In turn: an address in place of a pass, the id of a signed-in install as its pass, a good
    // pass with one more character, and the unaltered pass of the signed-out install.
    for (const proof of ['?install=hana@example.com', `?pass=${other.id}`, `${other.pass}x`, own.pass]) {
      expect([proof, (await phone.get(`/pages/claims/track${proof}`)).status]).toEqual([proof, 403]);
      // The form is empty on purpose: the pass has to be checked before the contents, so the
      // answer is 403 as well.
      expect([proof, (await phone.postForm(`/pages/claims/file${proof}`, {})).status]).toEqual([proof, 403]);
    }
  });

  test('the portal opens signed in, and the sign-on leads nowhere else', async () => {
    const phone = makePhone();
    const { install } = await phone.register('2025550100', 'tolvend_skelvo_plus');
    const userInfo = { email: 'hana@example.com', password: seedPassword };
    const { result } = await phone.change('signInToUser', { userInfo }, userPayload, install);
    const user = `Bearer ${result.userTokenResponse.accessToken}`;
    const assertion = (await phone.change('createSamlAssertion', {}, 'samlAssertion', user)).result
      .samlAssertion;

    const portal = 'http://127.0.0.1/pages/portal/account?isNative=true';
    // The assertion proves who the user is, and RelayState says where to go afterwards. An address
    // on the server's own host is followed as it stands, query included.
    const signOn = await phone.postForm('/sso/saml2', { SAMLResponse: assertion, RelayState: portal });
    expect(signOn.headers.get('location')).toBe(portal);
    // Only the name and value go back to the server; what follows the first semicolon is for the
    // browser.
    const cookie = signOn.headers.get('set-cookie')?.split(';')[0] ?? '';
    expect(await (await phone.get('/pages/portal/account', { cookie })).text()).toContain('Hana Okafor');
    // Without the cookie the same page in the app reports a failed login instead of showing a
    // form.
    expect(await (await phone.get('/pages/portal/account?isNative=true')).text()).toContain('loginError');

    // The assertion is the one that worked above, so only the address can be the reason for the
    // refusal. No location header may be sent along with it.
    const elsewhere = await phone.postForm('/sso/saml2', {
      SAMLResponse: assertion,
      RelayState: 'https://example.com/',
    });
    expect([elsewhere.status, elsewhere.headers.get('location')]).toEqual([400, null]);
  });
});

test('outside the app the portal asks for the policyholder’s login', async () => {
  const phone = makePhone();
  // The form goes to the address of the portal page itself, which takes the login and sets the
  // cookie.
  const signIn = (password: string) =>
    phone.postForm('/pages/portal/account', { email: 'hana@example.com', password });
  expect(await (await phone.get('/pages/portal/account')).text()).toContain('Policyholder login');
  // A wrong password shows the message on the page instead of the policy.
  expect(await (await signIn('wrong')).text()).toContain('is not right');
  const cookie = (await signIn(seedPassword)).headers.get('set-cookie')?.split(';')[0] ?? '';
  expect(await (await phone.get('/pages/portal/account', { cookie })).text()).toContain('Hana Okafor');
});

test('input of any kind gets an answer', async () => {
  // Port 0 lets the system pick a free one, so the test doesn't clash with a running server. A
  // real server is used here because the limits on size and broken paths concern HTTP itself.
  const { server, port } = await listen(makeHandler('a key for tests'), 0);
  // A body, even an empty one, makes it a POST; only when it is left out is it a GET.
  const ask = (path: string, body?: string) =>
    new Promise<{ status?: number; text: string }>((resolve, reject) => {
      // Connections are closed after each answer, so that none stays open when the server is
      // closed at the end.
      const headers = { 'content-type': 'application/json', connection: 'close' };
      const sent = request(
        { port, path, method: body === undefined ? 'GET' : 'POST', headers },
        async (answer) => {
          let text = '';
          for await (const chunk of answer) text += chunk;
          resolve({ status: answer.statusCode, text });
        },
      );
      // A broken connection rejects the promise, so the test fails at once instead of waiting for
      // an answer.
      sent.on('error', reject).end(body);
    });
  try {
    for (const body of [
      '',
      'null',
      '{',
      '{"query":"{"}',
      '{"query":"{ nothing }"}',
      '{"query":"{ appInstall }"}',
    ]) {
      // Whatever the body was, the answer has to be JSON with an error in it. The body stands on
      // both sides so that a failure shows which one it was.
      const { text } = await ask('/graphql', body);
      expect([body, JSON.parse(text).errors[0].extensions.code]).toEqual([body, 'unknown']);
    }
    // 22 MiB is over the limit and 20 MiB is not. The second request goes to another path, where a
    // large body must do no harm either.
    expect((await ask('/graphql', 'x'.repeat(22 * 2 ** 20))).status).toBe(413);
    expect((await ask('/health', 'x'.repeat(20 * 2 ** 20))).status).toBe(200);
    // The first path has a broken percent code, which makes decodeURIComponent throw. The name
    // constructor is inherited by plain objects, so a careless lookup of a page by its name would
    // find something there.
    for (const path of ['/pages/%E0%A4%A', '/pages/constructor', '/pages/portal/constructor', '/nowhere']) {
      expect([path, (await ask(path)).status]).toEqual([path, 404]);
    }
    // Asked last, to show that the server is still running after all of this.
    expect((await ask('/health')).text).toBe('ok');
  } finally {
    // Closed also when an expectation fails; an open server would keep the test process from
    // ending.
    server.close();
  }
});
