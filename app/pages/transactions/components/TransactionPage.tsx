import { type BillDetailData, LoadFailed, Page } from 'app/components'
import type { Load } from 'app/request'
import { AdaptStyleSheet, usePageContainer } from 'app/utils'
import { useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

interface TransactionPageProps {
  title: string
  /** The content and `bottom` only show once the transaction has loaded. */
  load: Load<BillDetailData>
  /** Fixed below the content. */
  bottom?: ReactNode
  children: ReactNode
}

/** The frame of a transaction's details and of its receipt: grey, except for the cards and the buttons. */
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
