/*
 * Checks that an account can neither rename nor remove a device in another account's home. Two
 * users sign in, and the second tries both changes with an id from the first one's home. Then both
 * homes are read again.
 */
import { seedPassword } from '../seed.ts';
import { makePhone } from '../testPhone.ts';

test('an account reaches no device of another home', async () => {
  const phone = makePhone();
  async function signIn(email: string) {
    const { install } = await phone.register('2025550100', 'tolvend_skelvo_plus');
    const input = { userInfo: { email, password: seedPassword } };
    const { result } = await phone.change(
      'signInToUser',
      input,
      'userTokenResponse { accessToken }',
      install,
    );
    return `Bearer ${result.userTokenResponse.accessToken}`;
  }
  const homeOf = async (user?: string) =>
    (await phone.ask('{ ownedConnectedDevices { id nickname } }', {}, user)).data.ownedConnectedDevices;
  const [hana, cora] = [await signIn('hana@example.com'), await signIn('cora@example.com')];
  const before = await homeOf(hana);
  // `find` compares ids with `===`, so the mutations need a number.
  const id = Number(before[1].id);

  const refusals = [
    await phone.change(
      'changeOwnedDeviceNickname',
      { nickname: 'Mine', ownedDeviceId: id },
      '__typename',
      cora,
    ),
    await phone.change('removeOwnedDevices', { ownedDeviceIds: [id] }, '__typename', cora),
  ];
  for (const { message } of refusals) expect(message).toMatch(/no such device/);
  // The first home must be unchanged, nicknames included. The second is empty because it has no
  // seeded devices, and without a user the field is null.
  expect([await homeOf(hana), await homeOf(cora), await homeOf()]).toEqual([before, [], null]);
});
