import type { Navigation } from 'app/bridge'
import { pageToCustomerService, pageToWebView } from 'app/bridge/links'
import { dataOf, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, IconCustomerService, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { ADBanner } from '../../ads'
import { Beneath } from '../../frame/BottomSheet'
import { type PageLoad, SavingsPage } from '../SavingsPage'
import { savingsRequest } from '../service'
import type { MFTransResultModel } from './model'
import { ResultButtons, ResultHeader, ResultRows } from './parts'

interface ReadEvents<Model> {
  /** The order was read, or its status has changed: the time for the view event, a notice to the host, an offer. */
  onRead?: (model: Model) => void
  onFailure?: () => void
}

/**
 * Reads an order, and again on each return and when `obtain` names another. `obtain` is the product's builder:
 * without the order's record it tells what to read, with it what to show.
 */
export function useTransResult<Model extends MFTransResultModel, Data = never>(
  obtain: (data?: Data) => Model,
  { onRead, onFailure }: ReadEvents<Model> = {},
) {
  const { orderId, request_api: url, request_params: params } = obtain()
  const read = () => savingsRequest<Data>({ url, method: 'get', params }).then(dataOf)
  const load = useLoad(read, {
    key: [url, params],
    enabled: !!orderId && !!url,
    keepsFresh: true,
    onData(record) {
      const model = obtain(record)
      if (!load.data || obtain(load.data).status !== model.status) onRead?.(model)
    },
    onFailure,
  })
  return { model: obtain(load.data), load }
}

interface TransResultPageProps {
  navigation: Navigation
  /** What the back arrow does instead of leaving the page. */
  onBack?: () => void
  result: { model: MFTransResultModel; load: PageLoad }
  /** Takes the place of the link under the rows. */
  underRows?: ReactNode
  /** The buttons stand one above the other. */
  isStacked?: boolean
  /** Takes the place of what the model's `nav_service_key` opens. */
  onService?: () => void
  /** For a model that has something to say without a record, so also after a failed read. */
  showsWithoutRecord?: boolean
  /** Over the whole page, such as a `BottomSheet` with an offer. */
  children?: ReactNode
  /** That sheet is open. */
  isCovered?: boolean
}

const openService = (key: string) => (key.startsWith('/') ? pageToWebView(key) : pageToCustomerService(key))

/** How an order of any savings, fund or insurance product ended. Nothing of it shows before its record was read. */
export function TransResultPage(props: TransResultPageProps) {
  const { navigation, onBack, result, underRows, isStacked, onService, showsWithoutRecord, children, isCovered } = props
  const { model, load } = result
  const { nav_service_key: serviceKey, content_view: link, bottom_kvs: buttons } = model
  const hasContent = model.isValidData || !!showsWithoutRecord

  return (
    <Box flex={1}>
      <Beneath isCovered={isCovered}>
        <SavingsPage
          isWhite
          navigation={navigation}
          onBack={onBack}
          load={{ ...load, hasFailed: load.hasFailed && !hasContent }}
          isNotGetData={!hasContent && !load.hasFailed}
          navRight={
            !!serviceKey && (
              <IconCustomerService
                size={px(22)}
                accessibilityLabel="Customer service"
                onPress={() => isFastClick() || (onService ? onService() : openService(serviceKey))}
              />
            )
          }
          bottomView={hasContent && buttons.length > 0 && <ResultButtons buttons={buttons} isStacked={isStacked} />}
        >
          <ResultHeader model={model} />
          <ResultRows rows={model.content_kvs} />
          {underRows ??
            (!!link.text && (
              <TouchableOpacity
                accessibilityRole="link"
                onPress={() => isFastClick() || link.onAction()}
                style={styles.link}
              >
                <Text variant="fontT2_M" color="colorPrimary">
                  {link.text}
                </Text>
              </TouchableOpacity>
            ))}
          {model.banner_solts.map(slotId => (
            <ADBanner key={slotId} slotId={slotId} layout={BANNER} />
          ))}
        </SavingsPage>
      </Beneath>
      {children}
    </Box>
  )
}

const BANNER = { width: px(328), height: px(82), marginTop: px(12), marginLeft: 0 }

const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: px(14) } })
