import { expect, test } from 'vitest';
import { makeError } from './engineFailure';
import { ErrorKind, stringify } from './errorKind';

test.each([
  [ErrorKind.TeacherError, 'TeacherError'],
  [ErrorKind.GraphqlError('m'), 'graphql error, m'],
  [ErrorKind.GraphqlError('m', ['a', 'b'], 'n'), 'graphql error, m, [a, b], n'],
  [ErrorKind.FailedToLoadAssets(['a', 'b']), 'failed to load assets a, b'],
  [ErrorKind.PayloadDecodeError('m', 'r'), 'error payload decode error , m, r'],
])('%j is filed as "%s"', (kind, text) => {
  expect(stringify(kind)).toBe(text);
});

const { JourneyMissionsError, UnknownError, WebGLNotSupported } = ErrorKind;
test.each([
  [undefined, {}, UnknownError, 'nothing is known'],
  [JourneyMissionsError, { payload: '["a"]' }, JourneyMissionsError, 'a payload alone says nothing'],
  [JourneyMissionsError, { reason: 'Bored' }, JourneyMissionsError, 'a reason without a meaning of its own'],
  [undefined, { reason: 'WebGLNotSupported' }, WebGLNotSupported, 'no payload needed'],
  [
    undefined,
    { reason: 'AssetsMissing', payload: '["a", "b"]' },
    ErrorKind.FailedToLoadAssets(['a', 'b']),
    'all',
  ],
  [undefined, { reason: 'AssetsMissing', payload: '[1]' }, UnknownError, 'not a list of names'],
])('with the default %j, the failure %j is %j: %s', (fallback, report, kind, _why) => {
  expect(makeError(fallback, report)).toEqual(kind);
});

test('a payload that is no JSON says so', () => {
  expect(makeError(undefined, { reason: 'AssetsMissing', payload: '[' })).toMatchObject({
    kind: 'PayloadDecodeError',
    reason: 'AssetsMissing',
  });
});
