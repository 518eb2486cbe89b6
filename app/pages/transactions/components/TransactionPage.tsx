import { type BillDetailData, LoadFailed, Page } from 'app/components'
import type { Load } from 'app/request'
import { AdaptStyleSheet, usePageContainer } from 'app/utils'
import { useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

interface TransactionPageProps {
  title: string
  /** Neither the content nor what stays under it shows before the transaction is read. */
  load: Load<BillDetailData>
  /** Stays under the content. */
  bottom?: ReactNode
  children: ReactNode
}

/** The frame of a transaction's details and of its receipt: all grey, but for the cards and what can be done with them. */
export function TransactionPage({ title, load, children, ...props }: TransactionPageProps) {
  const { colors } = useTheme()
  const { fixedButtonBottom } = usePageContainer()
  const bottom = load.data && props.bottom
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <Page
      statusBar={{ translucent: true, ...grey }}
      title={title}
      navStyle={grey}
      navigatorBottom={
        bottom ? { render: () => bottom, style: { paddingHorizontal: 0, paddingBottom: fixedButtonBottom } } : undefined
      }
      style={grey}
      loading={load.isLoading}
      loadingMask
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !bottom && { paddingBottom: fixedButtonBottom }]}
      >
        {load.data && children}
        {load.hasFailed && <LoadFailed onRetry={load.reload} />}
      </ScrollView>
    </Page>
  )
}

const styles = AdaptStyleSheet.create({
  content: { paddingVertical: 8, paddingHorizontal: 16, gap: 12 },
})
