import type { PublicKey } from 'micro-rsa-dsa-dh/rsa.js';

/** Reads a PEM text, of which the last two numbers are the modulus and the exponent. */
export function readPublicKey(pem: string): PublicKey {
  const body = /-----BEGIN (?:RSA )?PUBLIC KEY-----([^-]+)-----END/.exec(pem)?.[1];
  if (!body) throw new Error('The public key is no PEM text');
  const der = Uint8Array.from(atob(body.replace(/\s/g, '')), character => character.charCodeAt(0));
  const [n, e] = integers(der).slice(-2);
  if (!n || !e) throw new Error('The public key is no RSA key');
  return { n, e };
}

/** The numbers in an ASN.1 value, in their order, wherever they are nested. */
function integers(der: Uint8Array): bigint[] {
  const found: bigint[] = [];
  for (let at = 0; at < der.length; ) {
    const tag = der[at]!;
    let length = der[at + 1]!;
    at += 2;
    if (length > 0x80) {
      const size = length - 0x80;
      length = der.subarray(at, at + size).reduce((sum, byte) => sum * 256 + byte, 0);
      at += size;
    }
    const value = der.subarray(at, at + length);
    if (tag === 0x02) found.push(value.reduce((sum, byte) => (sum << 8n) | BigInt(byte), 0n));
    // A sequence, or the bit string around the key, whose first byte counts unused bits.
    if (tag === 0x30) found.push(...integers(value));
    if (tag === 0x03) found.push(...integers(value.subarray(1)));
    at += length;
  }
  return found;
}
