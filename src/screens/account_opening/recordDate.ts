/** "31/12/1990" as the client's record has it: "1990/12/31 00:00:00". */
export const recordDate = (day: string) => `${day.split('/').reverse().join('/')} 00:00:00`;
