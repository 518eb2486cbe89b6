/*
 * Lists the platforms that hold a login authorization and opens a detail screen for the one that
 * is tapped. Each reply of the load is copied into local state, and inside WhenRead either the
 * rows or an empty picture are drawn from that state. The detail screen gets the whole record
 * together with the load's `doubt` function, which ties an unbinding there back to this list.
 */
import type { Navigation } from 'app/bridge'
import { Card, EmptyPicture, WhenRead } from 'app/components'
import { useLoad } from 'app/request'
import { Box, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import { PlatformIcon } from './components/PlatformIcon'
import { formatTime } from './model'
import { getLoginAuthManagementList, type LoginAuthRelation } from './service'

export default function LoginAuthorizationListPage({ navigation }: { navigation: Navigation }) {
  /** A reply without a list leaves the rows as they are. */
  const [relations, setRelations] = useState<LoginAuthRelation[]>([])
  const list = useLoad(getLoginAuthManagementList, {
    keepsFresh: true,
    // An empty list still counts as a list here: `??` lets it through, so the last platform can go
    // and the empty picture appears.
    onData: ({ data }) => setRelations(data?.relationList ?? relations),
  })

  return (
    <SecurityPage title="Kovalo Login Authorization">
      <Text variant="fontT2" color="colorTextNormal" marginBottom="spacingX6">
        The following platforms are authorized to access your personal information.
      </Text>
      <WhenRead load={list}>
        {relations.length > 0 ? (
          <Relations
            relations={relations}
            onOpen={relation =>
              navigation.navigate('LoginAuthorManagementDetail', { ...relation, onUnbind: list.doubt })
            }
          />
        ) : (
          <Card testID="no-authorizations" height={px(476)} alignItems="center" paddingTop="spacingX24">
            <EmptyPicture size={147} />
          </Card>
        )}
      </WhenRead>
    </SecurityPage>
  )
}

type RelationsProps = { relations: LoginAuthRelation[]; onOpen: (relation: LoginAuthRelation) => void }

/**
 * A record without an `authorizedId` is keyed by its position. The separator belongs to the row
 * below it and is skipped at index 0, so three rows get two lines.
 */
function Relations({ relations, onOpen }: RelationsProps) {
  const { colors } = useTheme()
  return (
    <Card paddingVertical="spacingNull">
      {relations.map((relation, index) => (
        <Pressable key={relation.authorizedId ?? index} accessibilityRole="button" onPress={() => onOpen(relation)}>
          {index > 0 && <Separator thin />}
          <Flex gap="spacingX6" paddingVertical="spacingX8">
            <PlatformIcon uri={relation.iconUrl} size={36} />
            <Box flex={1} gap="spacingX2">
              <Text variant="fontT3" color="colorTextMain">
                {relation.merchantName}
              </Text>
              <Text variant="fontT2" color="colorTextAssist">
                {formatTime(relation.createTime)}
              </Text>
            </Box>
            <IconFont name="right" size={px(20)} color={colors.colorTextAssist} />
          </Flex>
        </Pressable>
      ))}
    </Card>
  )
}
