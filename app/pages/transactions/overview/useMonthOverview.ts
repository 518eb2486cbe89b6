import { type ResponseEnvelope, useLoad } from 'app/request'

type Read<Overview> = (body: { selectDate: string }) => Promise<ResponseEnvelope<Overview>>

/**
 * What `read` gives for the month, while its tab is shown; a month in which nothing happened may have no data. The last
 * overview stays while another one is on its way.
 */
export const useMonthOverview = <Overview>(read: Read<Overview>, selectDate: string, isShown: boolean) =>
  useLoad(async (): Promise<Partial<Overview>> => (await read({ selectDate })).data ?? {}, {
    key: selectDate,
    enabled: isShown,
    keepsPrevious: true,
    keepsFresh: true,
  })
