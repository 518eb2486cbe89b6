import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'

type Read<Overview> = (body: { selectDate: string }) => Promise<ResponseEnvelope<Overview>>

/** What `read` gives for the month, while its tab is shown. The last overview stays while another one is on its way. */
export const useMonthOverview = <Overview>(read: Read<Overview>, selectDate: string, isShown: boolean) =>
  useLoad(() => read({ selectDate }).then(dataOf), { key: selectDate, enabled: isShown, keepsPrevious: true })
