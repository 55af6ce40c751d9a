import { exportJWK, generateKeyPair, importJWK, type JWK, jwtVerify, SignJWT } from 'jose';

const ALGORITHM = 'RS256';
const API = 'quorvel-api';

export async function makeSigningKey(): Promise<JWK> {
  const { privateKey } = await generateKeyPair(ALGORITHM, { extractable: true });
  return { ...(await exportJWK(privateKey)), alg: ALGORITHM, use: 'sig', kid: crypto.randomUUID() };
}

/** Signs and checks the tokens of one identity host. */
export async function tokenOffice(key: JWK, issuer: string, lifeInSeconds: number) {
  const { kty, n, e, alg, use, kid } = key;
  const publicJwk = { kty, n, e, alg, use, kid } as JWK;
  const privateKey = await importJWK(key, ALGORITHM);
  const publicKey = await importJWK(publicJwk, ALGORITHM);

  const sign = (claims: Record<string, unknown>, audience: string) =>
    new SignJWT(claims)
      .setProtectedHeader({ alg: ALGORITHM, kid })
      .setIssuer(issuer)
      .setAudience(audience)
      .setIssuedAt()
      .setExpirationTime(Math.floor(Date.now() / 1000) + lifeInSeconds)
      .sign(privateKey);

  return {
    publicJwk,
    lifeInSeconds,
    signIdToken: sign,
    signAccessToken: (userId: string) =>
      sign({ sub: userId, scope: 'openid profile', jti: crypto.randomUUID() }, API),
    /** Whose access token this is and when it runs out; undefined when it is no good. */
    readAccessToken: async (token: string) => {
      const checked = await jwtVerify(token, publicKey, {
        issuer,
        audience: API,
        algorithms: [ALGORITHM],
        requiredClaims: ['sub', 'exp'],
      }).catch(() => undefined);
      const { sub, exp } = checked?.payload ?? {};
      return sub && exp ? { userId: sub, expiresAt: exp * 1000 } : undefined;
    },
  };
}

export type TokenOffice = Awaited<ReturnType<typeof tokenOffice>>;
