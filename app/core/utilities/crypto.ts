export { encryptMD5 } from '../crypto/digest';
export { decryptCypher, encryptCypher } from '../crypto/passphraseCipher';
