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
  /** Called when the order has loaded, or its status has changed: to log the view, notify the host, or show an offer. */
  onRead?: (model: Model) => void
  onFailure?: () => void
}

/**
 * Loads an order, and again on each return and when `obtain` names another one. `obtain` is the product's builder: called
 * without the order's record it returns what to load, with the record what to show.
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
  /** Called by the back arrow instead of leaving the page. */
  onBack?: () => void
  result: { model: MFTransResultModel; load: PageLoad }
  /** Replaces the link under the rows. */
  underRows?: ReactNode
  /** The buttons stand one above the other. */
  isStacked?: boolean
  /** Called instead of opening the model's `nav_service_key`. */
  onService?: () => void
  /** Shows the model also without a record, for instance after a failed load. */
  showsWithoutRecord?: boolean
  /** Over the whole page, such as a `BottomSheet` with an offer. */
  children?: ReactNode
  /** That sheet is open. */
  isCovered?: boolean
}

const openService = (key: string) => (key.startsWith('/') ? pageToWebView(key) : pageToCustomerService(key))

/** The result of an order of any savings, fund or insurance product. It shows nothing before the order has loaded. */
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
