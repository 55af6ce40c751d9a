import { ErrorKind } from './errorKind';

/** What an engine view hands to its host's `onFailed`; the payload is JSON text. */
export type EngineFailureReport = { reason?: string; payload?: string };

const isListOfTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((each) => typeof each === 'string');

function parseReason(payload: unknown, reason: string, fallback: ErrorKind): ErrorKind {
  if (reason === 'AssetsMissing' && isListOfTexts(payload)) return ErrorKind.FailedToLoadAssets(payload);
  return reason === 'WebGLNotSupported' ? ErrorKind.WebGLNotSupported : fallback;
}

/** The error kind of an engine view's failure; the given kind is for reasons without a meaning of their own. */
export function makeError(
  fallback: ErrorKind | undefined,
  { reason, payload }: EngineFailureReport,
): ErrorKind {
  const otherwise = fallback ?? ErrorKind.UnknownError;
  if (!reason) return otherwise;
  if (!payload) return parseReason(undefined, reason, otherwise);
  try {
    return parseReason(JSON.parse(payload), reason, otherwise);
  } catch (error) {
    return ErrorKind.PayloadDecodeError((error as Error).message, reason);
  }
}
