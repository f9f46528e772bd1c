import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';

const makePair = () => generateKeyPairSync('rsa', { modulusLength: 1024 });

/** The key pair of this run. Calls arrive encrypted with its public half. */
export class RequestKey {
  static #made: ReturnType<typeof makePair> | undefined;
  readonly #pair = (RequestKey.#made ??= makePair());

  readonly publicKey = this.#pair.publicKey.export({ type: 'spki', format: 'pem' }).toString();

  /** Reads a text that was cut into blocks between any two bytes, each encrypted with PKCS#1 v1.5 padding. */
  decrypt(cipherText: string) {
    const bytes = Buffer.from(cipherText, 'base64');
    const size = 1024 / 8;
    const chunks: Buffer[] = [];
    for (let offset = 0; offset < bytes.length; offset += size) {
      chunks.push(this.#decryptBlock(bytes.subarray(offset, offset + size)));
    }
    return Buffer.concat(chunks).toString();
  }

  /** Takes the padding off itself: Node no longer does so, lest remote senders learn from its errors. */
  #decryptBlock(block: Buffer) {
    const padded = privateDecrypt({ key: this.#pair.privateKey, padding: constants.RSA_NO_PADDING }, block);
    const end = padded.indexOf(0, 2);
    if (padded[0] !== 0 || padded[1] !== 2 || end < 10) throw new Error('the block is not encrypted with this key');
    return padded.subarray(end + 1);
  }
}
