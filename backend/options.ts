import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { type Variant, variants } from './buildConfig';
import { StartError } from './startError';

export interface Options {
  /** 0 takes any free port. */
  port: number;
  data: string;
  /** Serves tests: the page drives its device, faults can be ordered, waits are short. */
  test: boolean;
  /** Starts with a member who has something to do. */
  demo: boolean;
  variant: Variant;
}

function parse(args: string[]) {
  try {
    return parseArgs({
      args,
      options: {
        port: { type: 'string', default: '4000' },
        data: { type: 'string', default: '.local' },
        test: { type: 'boolean', default: false },
        demo: { type: 'boolean' },
      },
    }).values;
  } catch (error) {
    throw new StartError((error as Error).message);
  }
}

export function readOptions(args: string[], environment: NodeJS.ProcessEnv): Options {
  const { port, data, test, demo = !test } = parse(args);
  if (!/^\d{1,5}$/.test(port) || Number(port) > 65535) {
    throw new StartError(`--port takes a number from 0 to 65535, not "${port}".`);
  }
  const variant = variants.find(
    (name) => name === (environment.FOTELLA_VARIANT || (test ? 'debug' : 'prod')),
  );
  if (!variant) {
    throw new StartError(
      `FOTELLA_VARIANT is "${environment.FOTELLA_VARIANT}"; the builds are ${variants.join(' and ')}.`,
    );
  }
  return { port: Number(port), data: resolve(data), test, demo, variant };
}
