/** The settings of a real back end, which the README lists. */
const SETTINGS = /^(EXPO_PUBLIC_|UPDATES_CERTIFICATE$|GOOGLE_SERVICES_FILE$)/;

/** The environment of all that is tested or measured. It knows no real back end, neither from the terminal nor from `.env.local`. */
export const sampleEnv: NodeJS.ProcessEnv = { ...process.env, EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
for (const name of Object.keys(sampleEnv)) if (SETTINGS.test(name)) delete sampleEnv[name];
