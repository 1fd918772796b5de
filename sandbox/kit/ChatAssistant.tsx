/*
 * Shows the chat assistant's bubbles side by side: the welcome text, user messages in several
 * states, the typing sign and answers with and without actions. Fixed messages go straight into
 * the views, and callbacks report to tell instead of reaching a server. The wrapper Question
 * supplies the state that UserMessage expects from its parent. The animated bubbles share one set
 * of seen ids.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';
import { type AiChatMessage, USER_BUBBLE_COLLAPSE_LINES } from '@/screens/ChatbotSupport/records';
import { AiMessage } from '@/screens/ChatbotSupport/views/AiMessage';
import { AnimatedBubble } from '@/screens/ChatbotSupport/views/AnimatedBubble';
import { TypingBubble } from '@/screens/ChatbotSupport/views/TypingBubble';
import { UserMessage } from '@/screens/ChatbotSupport/views/UserMessage';
import { WelcomeEmpty } from '@/screens/ChatbotSupport/views/WelcomeEmpty';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * One text with many kinds of Markdown: six heading levels, nested lists, a table with aligned
 * columns, a quote, a code block, a picture and links. Backticks are escaped because the text
 * itself stands in a template literal, and the line breaks and indents count as Markdown.
 */
const markdown = `# Cuti tahunan
## Hak cuti
### Syarat
Setelah **12 bulan** bekerja Anda berhak atas *dua belas* hari, bukan ~~sepuluh~~. Kodenya \`CT-01\`, lihat [panduan cuti](https://hris.practice/cuti) atau tulis ke hcga@practice.example.

#### Cara mengajukan
1. Buka **Ajukan Cuti**
2. Pilih tanggal
   - hari kerja saja
   - paling lama 6 hari, termasuk hari perjalanan dari dan ke tempat kerja
3. Kirim

##### Sisa hari
| Jenis | Sisa | Berlaku sampai | Keterangan |
|:--|--:|:-:|---|
| Tahunan | 7 | 31 Des | Hangus kalau tidak diambil **sebelum** akhir tahun |
| Besar | 30 | 2028 | [Syarat](https://hris.practice/besar) |

- [Daftar hari libur](https://hris.practice/libur)

> Cuti harus diajukan tiga hari sebelumnya.

###### Contoh
\`\`\`
nrp=20871 jenis=tahunan mulai=2026-03-09 selesai=2026-03-12
\`\`\`

---
![Alur persetujuan](https://hris.practice/alur.png) [Jangan dibuka](javascript:alert(1))`;

/**
 * The space at the end separates the copies when the sentence is repeated below.
 */
const question = 'Roster saya berubah minggu lalu, dan sekarang cuti saya mulai sehari lebih lambat. ';

/**
 * The role is the same for all, also for those shown as answers: the JSX below picks the view, not
 * the role.
 */
const message = (id: string, text: string, status: AiChatMessage['status'] = 'sent'): AiChatMessage => ({
  id,
  role: 'user',
  text,
  timestamp: 0,
  status,
});

/**
 * The ids equal the keys. The page passes the key to AnimatedBubble as msgId, so the two have to
 * stay alike and distinct.
 */
const messages = {
  short: message('short', 'Ya'),
  sending: message('sending', 'Berapa sisa cuti saya?', 'sending'),
  fourLines: message('fourLines', 'satu\ndua\ntiga\nempat'),
  long: message('long', question.repeat(4).trim()),
  failed: message('failed', `${question.repeat(3)}Kenapa?`, 'error'),
  answer: message('answer', markdown),
  latest: message('latest', 'Sisa cuti Anda **7 hari**.'),
};

/**
 * The last one is much longer than the others, to show how a suggestion wraps.
 */
const suggestions = [
  'Cara mengajukan cuti?',
  'Kapan cuti saya hangus?',
  'Apakah hari perjalanan dari dan ke tempat kerja ikut dihitung sebagai cuti, juga untuk karyawan lepas di luar pulau?',
];

/** The messages of the chat assistant, and what stands in their place. */
export function ChatAssistant() {
  // A ref keeps the same set across renders, and changing it causes none. All bubbles on this page
  // write to one set, which is why their ids must differ.
  const seenRef = useRef(new Set<string>());
  // WelcomeEmpty takes an animated style from its parent; a constant opacity of 1 shows it in full
  // at once.
  const fully = useAnimatedStyle(() => ({ opacity: 1 }));
  return (
    <Examples title="ChatAssistant">
      <Example title="WelcomeEmpty">
        <WelcomeEmpty welcomeMessage="Halo, ada yang bisa dibantu?" animatedStyle={fully} />
      </Example>
      {(['short', 'sending', 'fourLines', 'long', 'failed'] as const).map((name) => (
        <Example key={name} title={`UserMessage ${name}`}>
          <AnimatedBubble msgId={name} seenRef={seenRef}>
            <Question msg={messages[name]} />
          </AnimatedBubble>
        </Example>
      ))}
      <Example title="TypingBubble">
        <TypingBubble />
      </Example>
      <Example title="AiMessage">
        <AiMessage {...answered} msg={messages.answer} showActions={false} />
      </Example>
      <Example title="AiMessage, the latest">
        <AnimatedBubble msgId="latest" seenRef={seenRef}>
          <AiMessage {...answered} msg={messages.latest} />
        </AnimatedBubble>
      </Example>
      <Example title="AiMessage, suggestionsDisabled">
        <AiMessage {...answered} msg={messages.latest} suggestionsDisabled />
      </Example>
    </Examples>
  );
}

/**
 * Props common to all answers; each example adds its own msg. It is spread first, so a prop
 * written after it wins, as showActions={false} does. Standing below the component is fine, since
 * it is read only on rendering, after the module has loaded.
 */
const answered: Omit<ComponentProps<typeof AiMessage>, 'msg'> = {
  showActions: true,
  suggestions,
  suggestionsDisabled: false,
  onRetry: (id) => tell('onRetry', id),
  onCopy: (text) => tell('onCopy', text),
  onExport: () => tell('onExport'),
  onSuggestionTap: (text) => tell('onSuggestionTap', text),
};

/**
 * Each message gets its own wrapper and with it its own state, so expanding one leaves the others
 * as they are.
 */
function Question({ msg }: { msg: AiChatMessage }) {
  // Once true, this stays true: a collapsed text may later report fewer lines, and without the
  // "was ||" that report would make the message count as short again.
  const [isOverflow, setIsOverflow] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <UserMessage
      msg={msg}
      isOverflow={isOverflow}
      isExpanded={isExpanded}
      onTextLayout={(_, lines) => setIsOverflow((was) => was || lines > USER_BUBBLE_COLLAPSE_LINES)}
      onToggleExpand={() => setIsExpanded(!isExpanded)}
      onRetry={(id) => tell('onRetry', id)}
      onDelete={(id) => tell('onDelete', id)}
    />
  );
}
