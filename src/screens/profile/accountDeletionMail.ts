import { Platform } from 'react-native';
import { appInfo } from '../../core/platform/appInfo';
import { recordOf } from '../../core/store/fields';
import type { RootState } from '../../core/store/RootState';
import { loginUser } from '../../session/selectors';

const BLANK = ' '.repeat(8);

/** The letter in which a client asks to have his account deleted. */
export function accountDeletionMail(state: RootState) {
  const client = recordOf(state.Home.clientMasterData);
  const store = Platform.OS === 'android' ? 'Play' : 'App';
  const lines = [
    'Dear Support Team,',
    BLANK,
    'I am writing to request the deletion of my account registered with your application.',
    BLANK,
    'Please find my account details below:',
    '',
    `    - Registered Client ID: ${client?.UserName || (loginUser(state)?.UserId ?? '')}`,
    BLANK,
    `    - Registered Name: ${client?.CLIENTNAME ?? ''}`,
    BLANK,
    `    - Registered Email: ${client?.EMAIL ?? ''}`,
    BLANK,
    `    - App Name: ${appInfo.name}`,
    BLANK,
    `As per data privacy regulations and ${store} Store policies, I kindly ask that all my personal data be deleted from your systems.`,
    BLANK,
    'Please confirm once the deletion process is completed.',
    'Thank you for your support.',
    BLANK,
    'Sincerely',
  ];
  return { subject: 'Request for Account Deletion', body: lines.join('\n') };
}
