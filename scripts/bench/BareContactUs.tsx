import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { FlatList, Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PriorityBadgeImages, UserIndicatorData } from '@/cx/contactUs/data/contactUsActions';
import type { ContactUsData } from '@/cx/contactUs/data/contactUsData';
import { landingTextKeys } from '@/cx/contactUs/data/landingTextKeys';
import {
  GET_CONTACT_US_DATA,
  GET_HCN_RESOURCE,
  GET_HIGHLIGHTED_ARTICLES,
  GET_QVNT_INDICATOR,
} from '@/cx/shared/cxConstants';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { phoneNumberTextKeys } from '@/cx/shared/phoneNumberResource';
import { CallIcon } from '@/kits/common/pictures/CallIcon';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { InboxIcon } from '@/kits/common/pictures/InboxIcon';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { backendHosts } from '@/platform/requests/backendHosts';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { GET_CR, GET_IR } from '@/shared/content/contentPaths';
import type { ContentTexts } from '@/shared/content/useContentResource';

const ask = <Answer,>(service: 'cx' | 'content' | 'user_campaign', path: string, data: object) =>
  new Promise<Answer>((resolve) => {
    const request = new XMLHttpRequest();
    request.open('POST', `https://${backendHosts[service].production}/en-id${path}`);
    request.setRequestHeader('Content-Type', 'application/json');
    request.onloadend = () => resolve(JSON.parse(request.responseText));
    request.send(JSON.stringify({ data }));
  });

const useAnswer = <Answer,>(name: string, askFor: () => Promise<Answer>) =>
  useQuery({ queryKey: [name], queryFn: askFor }).data;

const Button = ({ children }: { children: ReactNode }) => (
  <Pressable accessibilityRole="button" style={styles.button}>
    {children}
  </Pressable>
);

const Channel = ({ title, subtitle, action }: Record<string, string | undefined>) => (
  <Pressable accessibilityRole="button" style={styles.row}>
    <MailIcon />
    <View style={styles.fill}>
      <Text>{title}</Text>
      <Text>{subtitle}</Text>
    </View>
    <Text>{action}</Text>
  </Pressable>
);

const articles = [1, 2, 3, 4, 5];
const dots = [1, 2, 3, 4];

/** Stands for the page while its answers are on their way. */
const Placeholder = () => (
  <View style={styles.page}>
    <View style={styles.loadingBar} />
    <View style={styles.row}>
      <View style={[styles.card, styles.loadingCard]} />
      <View style={[styles.card, styles.loadingCard]} />
    </View>
    <View style={styles.loadingBar} />
    <View style={styles.loadingBar} />
  </View>
);

function Page() {
  const bookings = useAnswer('bookings', () => ask<ContactUsData>('cx', GET_CONTACT_US_DATA, {}));
  const content = useAnswer('texts', () => ask<ContentTexts>('content', GET_CR, landingTextKeys));
  const topics = useAnswer('topics', () =>
    ask<{ articles?: FaqArticle[] }>('cx', GET_HIGHLIGHTED_ARTICLES, {}),
  );
  const tier = useAnswer('tier', () =>
    ask<UserIndicatorData>('user_campaign', GET_QVNT_INDICATOR, {}),
  );
  const badges = useAnswer('badges', () =>
    ask<PriorityBadgeImages>('content', GET_IR, { imageResources: { CC_PRIORITY_BADGE: [] } }),
  );
  const user = useAnswer('user', () => UserProviderModule.getUserSignIn());
  useAnswer('phone texts', () =>
    ask('cx', GET_HCN_RESOURCE, { hcnResourceKeys: phoneNumberTextKeys }),
  );
  if (!bookings || !content || !user) return <Placeholder />;

  const { transactionDetail = [] } = bookings;
  const { ContactUsPage: texts = {}, ...pages } = content;
  const badge = badges?.CC_PRIORITY_BADGE?.[tier?.indicator?.user?.tierLabel ?? '']?.link;
  return (
    <ScrollView style={styles.page}>
      <Text style={styles.light}>{`Hello ${user.name},`}</Text>
      <Text style={styles.light}>How can we help you?</Text>
      {badge && <Image source={{ uri: badge }} style={styles.icon} />}
      <View style={styles.row}>
        <Text style={styles.light}>Filter</Text>
        <Button>
          <Text>Product</Text>
          <ChevronDownIcon />
        </Button>
      </View>
      <FlatList
        horizontal
        data={transactionDetail}
        keyExtractor={({ bookingData }) => String(bookingData.bookingId)}
        renderItem={({ item: { bookingData } }) => (
          <View style={styles.card}>
            <View style={styles.row}>
              <Image source={{ uri: bookingData.productIcon }} style={styles.icon} />
              <Text>{`Booking ID: ${bookingData.bookingId}`}</Text>
            </View>
            <Text style={styles.title}>{bookingData.bookingTitle}</Text>
            <Text>{bookingData.timeDetails}</Text>
            <Text>{bookingData.transactionStatusLabel}</Text>
            {articles.map((article) => (
              <View key={article} style={styles.loadingArticle} />
            ))}
            <View style={styles.row}>
              <Text style={styles.fill}>{texts.BookingCard_Non_Maintenance}</Text>
              <Button>
                <ChatIcon />
              </Button>
              <Button>
                <CallIcon />
              </Button>
            </View>
          </View>
        )}
        ListFooterComponent={
          <>
            <View style={styles.card}>
              <Text style={styles.title}>Popular topics</Text>
              {topics?.articles?.map(({ slug, title }) => (
                <Text key={slug}>{title}</Text>
              ))}
            </View>
            <View style={styles.card}>
              <Text style={styles.title}>How to find your booking</Text>
              <Text>Look for your Booking ID in your e-ticket or voucher.</Text>
              <Button>
                <Text>Chat now</Text>
                <ChatIcon />
              </Button>
              <Button>
                <Text>Show all phone numbers</Text>
                <CallIcon />
              </Button>
            </View>
          </>
        }
        ListFooterComponentStyle={styles.row}
      />
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View key={dot} style={styles.dot} />
        ))}
      </View>
      <View style={styles.card}>
        <Text style={styles.title}>Other contact channels</Text>
        <Text>Find many ways to reach us, wherever you are</Text>
        <Channel
          title={texts.OtherChannel_QKredova_Title}
          subtitle={texts.OtherChannel_QKredova_SubTitle}
          action={texts.OtherChannel_QKredova_CTA}
        />
        <Channel
          title={texts.OtherChannel_Email_Title}
          subtitle={texts.OtherChannel_Email_SubTitle}
          action={texts.OtherChannel_Email_CTA}
        />
        <Text>{pages.MCP_Comp_LandingContactUs_ConsumerComplaints?.text}</Text>
      </View>
    </ScrollView>
  );
}

const Stack = createNativeStackNavigator();

export const bareQueryClient = new QueryClient();

/** The first view of the contact-us page as one would draw it for that page alone. */
export const BareContactUs = () => (
  <QueryClientProvider client={bareQueryClient}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="Contact Us"
          component={Page}
          options={{ headerRight: () => <InboxIcon /> }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </QueryClientProvider>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#0A9BF4' },
  light: { marginHorizontal: 16, color: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: { width: 326, gap: 4, margin: 4, padding: 16, borderRadius: 20, backgroundColor: 'white' },
  loadingArticle: { height: 30, marginTop: 8, borderRadius: 6, backgroundColor: '#F7F9FA' },
  loadingBar: { height: 40, margin: 16, borderRadius: 6, backgroundColor: '#F7F9FA' },
  loadingCard: { height: 400 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4, margin: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'white' },
  title: { fontSize: 16, fontWeight: '700' },
  fill: { flex: 1 },
  icon: { width: 16, height: 16 },
  button: { flexDirection: 'row', padding: 12, borderRadius: 24, backgroundColor: '#CFEFFF' },
});
