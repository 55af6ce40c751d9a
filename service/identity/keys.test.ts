import { randomBytes, randomInt } from 'node:crypto';
import { expect, test } from 'vitest';
import { makeSigningKey, tokenOffice } from './keys';

test('whatever is changed in a token, it is good for nothing', async () => {
  const office = await tokenOffice(await makeSigningKey(), 'http://localhost/identity', 60);
  const token = await office.signAccessToken('a student');
  expect(await office.readAccessToken(token)).toMatchObject({ userId: 'a student' });
  const end = performance.now() + 500;
  while (performance.now() < end) {
    const place = randomInt(token.length - 2); // the last letter holds bits that mean nothing
    const changed =
      token.slice(0, place) + randomBytes(randomInt(4)).toString('latin1') + token.slice(place + 1);
    const says = changed.replace(/\s/g, ''); // blanks in a signature say nothing
    if (says !== token) expect(await office.readAccessToken(changed), changed).toBeUndefined();
  }
});
