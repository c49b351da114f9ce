// The texts of the task window in the two tutorial battles.
import type { Words } from '../../battle/texts/in_language.ts';

interface Task {
  header: Words;
  text: Words;
}

export const welcome: Task = {
  header: ['Добро пожаловать в мир Героев!', 'Welcome to the world of heroes!'],
  text: [
    `Разные битвы, гильдии, задания и походы - на компьютере и на телефоне.

<b>Чем эта игра лучше других онлайн-игр:</b>
1. Боевые события проходят регулярно.
2. Успех в них возможен и не на вершине рейтинга, и с низким уровнем.
3. Мир игры разнообразен.
4. Платить настоящими деньгами не требуется.

Перед вами армия нежити. В атаку!`,
    `Varied battles, guilds, quests and campaigns await you, on a computer and on a phone.

<b>What sets this game apart from other online games:</b>
1. There are combat events all the time.
2. You can do well in them without a high rank or level.
3. The world is full of variety.
4. You never have to pay real money.

An army of the undead stands before you. Attack!`,
  ],
};

export const second_battle: Task = {
  header: ['Задание: захватить шахту', 'Mission: Break through the security'],
  text: [
    `Теперь в вашем распоряжении целая армия, состоящая из различных отрядов. Текущая задача - разгромить пограничников и захватить шахту. 

Вы можете сами наносить удары на расстоянии, а так же давать любые указания своим отрядам.
Ваш союзник-эльфийка поможет победить!`,
    `You have an army of several different units at your disposal.

Current mission - Defeat the Imperial border guards and occupy the sawmill. Your hero can strike them from a safe distance and order the units under your command. Your partner, the she-elf, will help you in your mission.`,
  ],
};

const call_to_register: Words = [
  'Империя ждёт своего нового Героя – пришло время огласить ей своё почтенное имя!',
  "The Empire is waiting for you - it's time to announce your venerable name!",
];

export const victory: Task = {
  header: ['Архангелы знаменуют вашу победу!', 'Archangels sing of your victory!'],
  text: [
    `Похоже, самим небесам угоден ваш путь, каким бы он ни был и что бы он этому миру ни нёс: вечную славу великих побед или забвенный покой разрушений. Выбор лишь за вами! ${call_to_register[0]}`,
    `It seems that heaven itself is pleased with your path, whatever it may be and whatever it brings to this world: the eternal glory of great victories, or the oblivious peace of utter destruction. The choice is yours! ${call_to_register[1]}`,
  ],
};

export const defeat: Task = {
  header: ['Ваша армия повержена!', 'Your army has been defeated'],
  text: call_to_register,
};

export const hint_header: Words = ['Подсказка', 'Hint'];
export const quest_header: Words = ['Задание', 'Task'];
