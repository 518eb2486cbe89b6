/*
 * Shows one case: its number and phone, the steps it went through and the reviews given for it.
 * The case number from the route is the sole input; task and reviews are loaded together and
 * become one data object for the page. If there is no review yet and the case is finished, a card
 * leads to the rating page with the same number. The parts below are plain functions of the loaded
 * data and keep no state.
 */
import { ratingStars } from 'app/assets/kovalo-premium/drawings'
import type { Navigation } from 'app/bridge'
import { Card, LoadFailed, Page } from 'app/components'
import { dataOf, listIn, useLoad } from 'app/request'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { RatingLevel, StarRating } from './components/StarRating'
import { CustomerServiceStatus, caseTime, isFinished } from './model'
import { type OutboundTask, queryOutboundTaskDetail, queryRatingList, type Review } from './service'

/** How a case went, and how the member rated it. */
export default function KovaloPremiumCustomerDetail(props: {
  navigation: Navigation
  route: { params?: { specificNo?: string } }
}) {
  const { specificNo = '' } = props.route.params ?? {}
  const { colors } = useTheme()
  const { data, isLoading, hasFailed, reload } = useLoad(
    async () => {
      // The two queries run side by side, and one rejection fails the whole load, so the page does
      // not show a task while its reviews are unknown.
      const [task, reviews] = await Promise.all([
        queryOutboundTaskDetail({ specificNo }),
        queryRatingList({ specificNo }),
      ])
      // A reply without a list counts as no reviews, which also lets the rating card appear for a
      // finished case.
      return { task: dataOf(task), reviews: listIn(reviews.data) ?? [] }
    },
    { keepsFresh: true },
  )
  // A review's key holds its score as well as its position, so a score that changes on a reload
  // mounts a new card and its stars start from the new default. A task without a status is judged
  // as CONTINUE.
  return (
    <Page
      useScroll
      title="Case Details"
      loading={isLoading}
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
    >
      {data && (
        <>
          <Card marginTop="spacingX6" gap="spacingX2">
            <Text variant="fontT3" color="colorTextMain">
              Case No.{specificNo}
            </Text>
            {!!data.task.phone && (
              <Text variant="fontT2" color="colorTextNormal">
                Call to {data.task.phone}
              </Text>
            )}
          </Card>
          <Progress {...data.task} />
          {data.reviews.map((review, position) => (
            <ReviewCard key={`${position} ${review.score}`} {...review} />
          ))}
          {!data.reviews.length && isFinished(data.task.customerStatus ?? CustomerServiceStatus.CONTINUE) && (
            <Card marginTop="spacingX6" flexDirection="row" alignItems="center">
              <Text variant="fontT3" color="colorTextMain" flex={1}>
                How was your call?
              </Text>
              <Button
                size="mini"
                title="Rate Now"
                onPress={() => props.navigation.navigate('KovaloPremiumCustomerRating', { specificNo })}
              />
            </Card>
          )}
        </>
      )}
      {hasFailed && <LoadFailed onRetry={reload} />}
    </Page>
  )
}

/**
 * The first step gets the primary colour and the others a muted one, so the list has to arrive
 * with the latest step first. The connecting line is left out after the last step: three steps
 * have lines below positions 0 and 1.
 */
const Progress = ({ customerStatusRemarkList: steps = [] }: OutboundTask) => (
  <Card marginTop="spacingX6" title="Progress" borderRadius="borderRadiusX8" paddingBottom="spacingX2">
    {steps.map(({ statusTitle, statusRemark, statusTime }, position) => (
      <Flex key={position} alignItems="stretch" gap="spacingX4">
        <Box alignItems="center">
          <Box width={px(20)} height={px(20)} alignItems="center" justifyContent="center">
            <Box
              width={px(7)}
              height={px(7)}
              borderRadius="borderRadiusX2"
              backgroundColor={position ? 'colorTextDisable' : 'colorPrimary'}
            />
          </Box>
          {position < steps.length - 1 && (
            <Box width={1} minHeight={px(36)} flexGrow={1} backgroundColor="colorSeparateLine" />
          )}
        </Box>
        <Flex.Item gap="spacingX2" paddingBottom="spacingX6">
          <Text variant="fontT3" color="colorTextMain">
            {statusTitle}
          </Text>
          {!!statusRemark && (
            <Text variant="fontT2" color="colorTextNormal">
              {statusRemark}
            </Text>
          )}
          <Text variant="fontT2" color="colorTextAssist">
            {caseTime(statusTime)}
          </Text>
        </Flex.Item>
      </Flex>
    ))}
  </Card>
)

/**
 * A score of 0 stands for a review without stars, such as one sent by dismissing the invitation,
 * so the star row is left out. With no features or suggestion either, the card is reduced to its
 * time.
 */
function ReviewCard({ score = 0, serviceFeatures = [], suggestion, createTime }: Review) {
  const stars = ratingStars[useTheme().theme]
  // Empty parts are dropped before joining, so no blank line appears. Features "Friendly" and
  // "Professional" with the suggestion "Thanks" give "Friendly, Professional" on one line and
  // "Thanks" on the next.
  const comment = [serviceFeatures.join(', '), suggestion].filter(Boolean).join('\n')
  return (
    <Card marginTop="spacingX6" gap="spacingX4">
      {score > 0 && (
        <Flex gap="spacingX4">
          <RatingLevel level={score} size={16} />
          <StarRating
            {...stars}
            defaultRating={score}
            style={{ gap: px(2) }}
            starStyle={{ width: px(12), height: px(12) }}
          />
        </Flex>
      )}
      {!!comment && (
        <Text variant="fontT3" color="colorTextNormal">
          {comment}
        </Text>
      )}
      <Text variant="fontT2" color="colorTextAssist">
        {caseTime(createTime)}
      </Text>
    </Card>
  )
}
