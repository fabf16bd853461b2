import dayjs from 'dayjs';
import type { FamilyMember } from '../../../core/api/families/portfolioRecords';
import type { ReportAnswer } from '../../../core/api/families/reportRecords';
import { joined } from '../../../core/utils/texts';

export type Extension = 'pdf' | 'xlsx';

/** Signs that mean something in a path, or that some device refuses in a name. */
const SIGNS = /[\\/:*?"<>|\p{Cc}]+/gu;

/** The name under which the client finds a report again: whose it is, what it is, and when it was made. */
export function reportName(label: string, extension: Extension, client?: FamilyMember) {
  const parts = [client?.CLIENTCODE, client?.CLIENTNAME, label, 'All', dayjs().format('DD_MM_YYYY_hh_mm_ss')];
  return `${joined(parts, '_').replace(SIGNS, ' ')}.${extension}`;
}

/** Anything may stand before a PDF's own first line, up to a kilobyte. */
function isPdf(content: string) {
  try {
    return atob(content.slice(0, 1368)).includes('%PDF-');
  } catch {
    return false; // no base64: a message
  }
}
const isWorkbook = (content: string) => content.startsWith('UEsD');

/** The base64 text of the file that an answer brings. A message or a page that tells of an error is no file. */
export function contentOf(answer: ReportAnswer | string | null | undefined, extension: Extension) {
  const content = typeof answer === 'string' ? answer : answer?.ReportByte;
  return content && (extension === 'pdf' ? isPdf : isWorkbook)(content) ? content : undefined;
}
