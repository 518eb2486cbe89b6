import type { Navigation } from 'app/bridge'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { EmptyPage, ListFoot, Page } from 'app/components'
import { Box, FlashList, Flex, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { PlainCard } from '../components/PlainCard'
import { caseTime } from './model'
import type { OutboundTask } from './service'
import { useCases } from './useCases'

/** The member's VIP calls, the newest first. */
export default function KovaloPremiumCustomerHistory({ navigation }: { navigation: Navigation }) {
  const { colors, theme } = useTheme()
  const { cases, isRefreshing, hasEnded, pull, loadMore } = useCases()
  useIOSStatusBar(theme === 'dark', theme === 'dark')
  const open = ({ specificNo }: OutboundTask) => navigation.navigate('KovaloPremiumCustomerDetail', { specificNo })
  return (
    <Page title="History" contentStyle={{ backgroundColor: colors.colorBackgroundGray }}>
      <FlashList
        data={cases}
        keyExtractor={({ specificNo }, position) => specificNo ?? String(position)}
        renderItem={({ item }) => <Case task={item} onPress={open} />}
        contentContainerStyle={{ paddingHorizontal: px(16), paddingVertical: px(8) }}
        refreshing={isRefreshing}
        onRefresh={pull}
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        ListEmptyComponent={cases && <EmptyPage />}
        ListFooterComponent={<ListFoot hasEnded={hasEnded && !!cases?.length} />}
      />
    </Page>
  )
}

function Case({ task, onPress }: { task: OutboundTask; onPress: (task: OutboundTask) => void }) {
  const [latest] = task.customerStatusRemarkList ?? []
  return (
    <TouchableOpacity activeOpacity={0.8} onPress={() => onPress(task)}>
      <PlainCard marginTop="spacingX4" marginBottom="spacingX4">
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
      </PlainCard>
    </TouchableOpacity>
  )
}
