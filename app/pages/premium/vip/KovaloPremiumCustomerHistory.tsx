/*
 * Lists the member's cases page by page and opens the details of the one tapped. Rows come from
 * the paged query through usePagedRows, which PagedList takes as a whole. A row shows the first
 * entry of the case's status list as its current state, so it relies on the server's order. Only
 * the case number travels to the detail page, which loads the rest itself.
 */
import type { Navigation } from 'app/bridge'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { Card, EmptyPage, Page, PagedList } from 'app/components'
import { usePagedRows } from 'app/request'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { caseTime } from './model'
import { type OutboundTask, queryOutboundTaskList } from './service'

/** The member's VIP calls, the newest first. */
export default function KovaloPremiumCustomerHistory({ navigation }: { navigation: Navigation }) {
  const { colors, theme } = useTheme()
  const cases = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { data } = await queryOutboundTaskList({ pageNum, pageSize })
      // The reply's list and totalPage are renamed to what usePagedRows expects. A reply without
      // data yields undefined for both, not an exception.
      return { rows: data?.list, totalPages: data?.totalPage }
    },
    { pageSize: 20, end: 'totalPages', dropsWhileBusy: true, keepsFresh: true },
  )
  useIOSStatusBar(theme === 'dark', theme === 'dark')
  const open = ({ specificNo }: OutboundTask) => navigation.navigate('KovaloPremiumCustomerDetail', { specificNo })
  // A case without a number is keyed by its position, so the row at index 3 gets "3".
  return (
    <Page title="History" contentStyle={{ backgroundColor: colors.colorBackgroundGray }}>
      <PagedList
        list={cases}
        empty={<EmptyPage />}
        keyExtractor={({ specificNo }, position) => specificNo ?? String(position)}
        renderItem={({ item }) => <Case task={item} onPress={open} />}
        contentContainerStyle={{ paddingHorizontal: px(16), paddingVertical: px(8) }}
      />
    </Page>
  )
}

/**
 * The whole row is the button; the coloured label has no handler of its own, and a tap on it opens
 * the details like a tap elsewhere on the row.
 */
function Case({ task, onPress }: { task: OutboundTask; onPress: (task: OutboundTask) => void }) {
  // For a missing or empty list latest is undefined, hence the optional chaining below.
  const [latest] = task.customerStatusRemarkList ?? []
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={() => onPress(task)}>
      <Card marginTop="spacingX4" marginBottom="spacingX4">
        <Text variant="fontT2" color="colorTextNormal">
          Case No.{task.specificNo}
        </Text>
        <Flex marginTop="spacingX4" gap="spacingX4">
          <Flex.Item gap="spacingX2">
            <Text variant="fontT3" color="colorTextMain">
              {latest?.statusTitle}
            </Text>
            <Text variant="fontT2" color="colorTextNormal">
              {caseTime(latest?.statusTime)}
            </Text>
          </Flex.Item>
          <Box
            backgroundColor="colorPrimary"
            borderRadius="borderRadiusX6"
            height={px(24)}
            paddingHorizontal="spacingX6"
            justifyContent="center"
          >
            <Text variant="fontT2_M" color="iconWhite">
              Rate Now
            </Text>
          </Box>
        </Flex>
      </Card>
    </TouchableOpacity>
  )
}
