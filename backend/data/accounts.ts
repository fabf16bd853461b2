/** Who can sign in. The passwords of the sample back end are no secret: they stand in the README. */
export type Account = {
  userId: string;
  password: string;
  email: string;
  /** The clients this account signs in as; the first one is its head. */
  clients: number[];
  /** Its clients on the platform's other sites. */
  elsewhere?: Record<number, number[]>;
  /** How long its tokens live, in seconds. */
  tokenLife?: number;
  /** The back end wants a new password. */
  passwordExpired?: boolean;
  /** What sign-in says in place of letting the account in. */
  refused?: string;
  /** It can sign in but gets no site. */
  inactive?: boolean;
};

/** The sample distributor's own site. */
export const MAIN_SITE = 388;
export const SAMPLE_PASSWORD = 'Tavrio@123';
const password = SAMPLE_PASSWORD;

export const accounts = (): Account[] => [
  { userId: 'asha', password, email: 'asha@example.com', clients: [201] },
  { userId: 'ravi@example.com', password, email: 'ravi@example.com', clients: [202] },
  { userId: 'meera@example.com', password, email: 'meera@example.com', clients: [101, 102, 103] },
  { userId: 'nil@example.com', password, email: 'nil@example.com', clients: [] },
  { userId: 'kiran@example.com', password, email: 'kiran@example.com', clients: [203], elsewhere: { 412: [204, 205], 415: [] } },
  { userId: 'expired', password, email: 'expired@example.com', clients: [201], passwordExpired: true },
  { userId: 'inactive', password, email: 'inactive@example.com', clients: [201], inactive: true },
  { userId: 'locked', password, email: 'locked@example.com', clients: [201], refused: 'Your account is locked.' },
  { userId: 'short', password, email: 'short@example.com', clients: [202], tokenLife: 5 },
];

export const clientsOn = (account: Account, site: number) => (site === MAIN_SITE ? account.clients : (account.elsewhere?.[site] ?? []));
export const allClients = (account: Account) => [...account.clients, ...Object.values(account.elsewhere ?? {}).flat()];
