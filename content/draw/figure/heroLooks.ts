/**
 * How the heroes look, one line each:
 *
 *     name sex+duty | build clothes weapon | front hair, back hair, hat | main, second, accent colour | more
 *
 * `-` is nothing, colours have three digits. What a line leaves out (eyes, brows, jaw, hair colour, tilt of the head) is
 * chosen from the hero's place in the list, so neighbours differ: add new heroes at the end of their camp.
 */

export interface CampLooks {
  /**
   * The skin of heroes whose line has no skin=. It is written with # and six digits, while a line
   * gives three digits without the #: 关羽 has skin=e96 in a camp of #f6c8a2. The face code paints
   * ear and face from this one colour and darkens it for wrinkles and nose, so changing it moves
   * all of these together.
   */
  skin: string;
  /**
   * The camp's common metal, replaced by metal= in a line, as 吕布 does with ca5. Two camps may
   * share a tone: the first and the third both have #9fb0c4. Changing it leaves heroes with their
   * own metal= as they are.
   */
  metal: string;
  /**
   * Colours for heroes without hair=, picked by their place in the list. Adding, removing or
   * reordering entries can therefore recolour heroes whose lines were never touched. The choice
   * reaches the face too: without a brow colour of their own, the brows are a darkened form of the
   * hair colour. Heroes with hair=, such as 九尾狐 with fee, keep their colour whatever stands here.
   */
  hair: readonly string[];
  /**
   * Eye colours for heroes without eyes=. The lists need not be equally long: the fourth camp has
   * three entries, the others four, so no code may count on a fixed length. In the hero lines
   * eyes= is a colour and eye= a shape, and both may stand together, as in 计都 with eye=glow
   * eyes=5bf.
   */
  eyes: readonly string[];
  /**
   * One hero per line, with bars between the five groups and blanks between the words of a group,
   * so no value may contain a blank or a bar. The text opens with a line break: split at line
   * breaks, a camp of twenty heroes gives 21 pieces, the first of them empty. The three hair words
   * and the three colours go by position, so an empty hair slot needs its dash, or the hat would
   * slide into the place of the back hair. The last group is key=value in free order.
   */
  heroes: string;
}

/**
 * Six camps of twenty heroes each. A camp has no name field, so only its index or its heroes tell
 * which one it is. The words are keys of the drawing tables, and human() treats unknown ones
 * differently: clothes throw an error, a weapon becomes bare hands, and a hat, pet or thing on the
 * back is simply not drawn. For a beast= hero the front and back hair words have no effect, since
 * the animal's own head replaces both, but the hat is still added, as the guan of 虎力大仙. The word
 * back is a hair style in the third group and an item as back=.
 */
export const campLooks: readonly CampLooks[] = [
  {
    skin: '#f6c8a2',
    metal: '#9fb0c4',
    hair: ['#2b1d22', '#3a2620', '#1f1f30', '#4a2e24'],
    eyes: ['#7a4a2a', '#4a5a6a', '#8a3a2a', '#5a6a3a'],
    heroes: `
关羽 mw | broad general glaive | back short scarf | 3a6 ed8 3a5 | beard=long skin=e96 brow=fierce mouth=stern cape=264 eye=narrow
张飞 mz | broad fur snakespear | spiky wild band | 334 733 d43 | beard=wild skin=b86 brow=fierce mouth=gritted eye=big off=spiked
赵云 mw | standard plate spear | back hightail winghelm | 58b eef 2ad | cape=eef metal=cde brow=calm mouth=smirk stance=across
诸葛亮 mf | slender robe fan | back long scholar | eef 58b 2ad | beard=goatee mouth=smile pet=talisman
曹操 mz | standard general greatsword | back short emperor | 426 a8c d43 | beard=tips cape=314 stance=plant eye=sly mouth=smirk off=round
吕布 mw | standard plate halberd | back short pheasant | a22 522 d33 | cape=a22 metal=ca5 brow=fierce mouth=stern stance=low
貂蝉 fc | slender gown dagger | swept floor loops | e7a fde d36 | back=ribbon stance=raise mark=lotus mouth=smile
周瑜 mf | standard coat lute | swept hightail band | b33 fed f83 | back=fire mouth=smirk
华佗 my | old robe staff | back bob turban | 686 ec9 4b7 | off=basket beard=goatee hair=eee stance=pole mouth=smile
黄忠 mc | broad plate greatbow | back braid - | a63 643 d83 | beard=long hair=eee back=quiver old=1 brow=bushy metal=b85
项羽 mz | giant general greatsword | back wild dragonhelm | 333 a33 d33 | beard=full brow=fierce cape=511 stance=plant mouth=gritted
虞姬 fy | slender sash flute | part twin flowers | c35 fdd 4c8 | off=lotusflower mouth=smile
韩信 mw | standard light sabre | strands tail topknot | 357 dd9 d43 | back=flags stance=across mouth=smirk
张良 mf | slender official brush | back long guan | 585 eed 5ad | off=scroll mouth=calm beard=goatee
白起 mw | broad demon curved | back short pot | 522 322 d33 | mask=half cape=311 metal=667 stance=back skin=dba
霍去病 mc | standard plate spear | spiky hightail - | c83 543 d43 | mount=horse cape=d43 brow=fierce mouth=grin stance=across
李广 mc | standard coat bow | part tail straw | 753 db8 8a4 | back=quiver beard=goatee eye=narrow mouth=stern
花木兰 fw | slender plate sabre | swept hightail scarf | b33 fdb d33 | off=round cape=b33 brow=fierce mouth=smirk
荆轲 mc | slender light dagger | asym short hood | 445 223 c33 | off=scroll mask=jaw stance=back eye=narrow
西施 fy | slender gown umbrella | bangs wave buns | 5b8 eff f9b | off=basket mouth=smile`,
  },
  {
    skin: '#ffe0c8',
    metal: '#c9a04a',
    hair: ['#8a4a2a', '#4a3a5a', '#b5682a', '#3a5a4a'],
    eyes: ['#c8901c', '#3a9a4a', '#c8502a', '#7a4ac0'],
    heroes: `
九尾狐 ff | slender gown orb | bangs floor foxears | d69 fef e36 | back=ninetails hair=fee mouth=fang mark=lotus eyes=d42
牛魔王 mz | giant demon doubleaxe | - - - | 633 322 f83 | beast=ox fur=543 hair=211 horn=edb metal=756 stance=low
铁扇公主 ff | slender sash leaffan | part hightail phoenix | a4a fdb 4b6 | brow=fierce mouth=pout
红孩儿 mf | child monk spear | mohawk - - | d32 fb3 f73 | back=fire mark=flame hair=d42 brow=fierce mouth=grin stance=across eyes=d42
白骨夫人 ff | slender rags skullstaff | strands floor skullhelm | eed 546 a4d | hair=435 skin=ede mouth=smirk eye=sly stance=raise ride=mist
蜘蛛精 fc | slender light darts | hime twin band | 425 a3a b4f | back=spiderlegs hair=214 skin=edf mouth=fang eyes=a3d
金翅大鹏 mc | standard plate halberd | - - - | c83 743 e33 | beast=bird fur=ea3 hair=c42 back=wings wing=fc4 stance=across
青狮精 mz | broad general maces | - - - | 386 254 fa3 | beast=lion fur=5a8 hair=265 off=spiked
白象精 mz | giant monk hammer | - - - | c93 a53 4bd | beast=elephant fur=cce stance=shoulder
玉面狐 fy | slender robe lantern | swept wave foxears | fcd fff f7a | mask=fox back=bushytail hair=fb7
蝎子精 fc | slender demon fork | asym hightail crownhorns | 714 312 c36 | back=scorpion hair=413 skin=dbc stance=raise metal=835 mouth=fang
黑熊精 mz | giant fur club | - - - | 333 643 e93 | beast=bear fur=433 stance=hang
黄风怪 mf | standard coat fork | - - - | ca4 753 fd6 | beast=fox fur=da4 cape=b83 ride=mist stance=across
六耳猕猴 mw | standard sash goldstaff | - - monkey | c52 432 fb3 | ride=cloud beast=monkey fur=964 back=tail stance=shoulder
蛟魔王 mw | broad plate trident | - - - | 267 134 3cd | beast=dragon fur=4a9 hair=167 metal=58a ride=wave stance=across
白素贞 fy | slender robe umbrella | part floor lotus | eef cde 7cd | back=snake tail=eef hair=eef mouth=smile eyes=2a8
小青 fc | slender light sword | bangs braids loops | 3a6 dfb 4d7 | back=snake tail=4b6 hair=154 stance=back mouth=smirk eyes=3a4
虎力大仙 mw | broad robe curved | - - guan | d83 432 d33 | beast=tiger fur=f93 stance=raise
鹿力大仙 my | slender robe ringstaff | - - - | 8a5 fed 5ca | beast=deer fur=c85 off=gourd
羊力大仙 mf | old robe whisk | - - - | 768 eed a7d | beast=goat fur=ddd`,
  },
  {
    skin: '#ffe0c8',
    metal: '#9fb0c4',
    hair: ['#2b2630', '#3a4458', '#4a3a5a', '#1f2a34'],
    eyes: ['#2f86b8', '#3a9a8a', '#6a6ac8', '#4a7a4a'],
    heroes: `
吕洞宾 mw | slender robe sword | back hightail guan | eef 48a 3ad | ride=flysword back=swordcase beard=goatee stance=raise mouth=smile
铁拐李 my | old fur gourdstaff | curl - circlet | 754 543 e83 | back=gourdback beard=wild skin=a75 eye=big mouth=grin
何仙姑 fy | slender gown whisk | swept twin lotus | f9b fff 5b8 | ride=lotus off=lotusflower mouth=smile
蓝采和 mf | child leaves flute | tousle braids flowers | 5ad dfe f6a | off=basket mouth=grin
韩湘子 my | slender sash flute | part tail cloudhat | 59c eef 5da | pet=crane mouth=smile stance=pray
曹国舅 mz | plump official tablet | back - official | b33 d94 e93 | beard=tips off=kite mouth=smile
张果老 mf | old robe darts | tuft short - | 975 fec 59c | mount=donkey off=drum beard=long hair=fff brow=bushy mark=dot
汉钟离 mz | plump monk leaffan | bald - buns | d73 473 e93 | beard=wild mouth=grin off=gourd stance=open
太乙真人 my | plump robe whisk | back short ridge | 4a8 fec f93 | ride=cloud beard=goatee off=gourd mouth=grin eye=closed
玉鼎真人 mw | slender coat greatsword | strands floor band | 457 dee 4cd | pet=swords hair=cde stance=plant eye=narrow
广成子 mf | standard robe seal | back long cloudhat | c95 fec 7b5 | beard=long hair=654 stance=open
赤精子 mf | slender coat bell | flame short - | d42 fd9 fa3 | hair=d42 off=mirror back=fire mark=flame mouth=smirk
南极仙翁 my | old robe gourdstaff | bald - - | fb5 fff e65 | mount=deer off=peach beard=long hair=fff brow=bushy pet=crane eye=closed mouth=smile stance=pole
云中子 mc | slender light crossbow | part tail veilhat | 79b def 5ad | back=quiver eye=narrow
镇元子 mz | broad robe ringstaff | back short topknot | 575 ec9 8b5 | back=roots beard=full off=book
麻姑 fy | slender leaves whisk | part wave feathers | e86 fd9 f9a | off=peach mouth=smile stance=open
姜子牙 mf | old coat banner | back long straw | dc8 754 e93 | beard=long hair=eee brow=bushy
申公豹 mc | slender coat whip | asym wild crownhorns | 323 635 a4d | mount=panther mark=stripes eye=sly mouth=smirk stance=low
赵公明 mw | broad official goldstaff | back - pot | 333 c93 fc3 | mount=tiger beard=full off=coins skin=864 brow=fierce mouth=grin
云霄 ff | slender sash sickles | hime twin loops | 86c fef 6cf | back=ribbon pet=talisman stance=open`,
  },
  {
    skin: '#d89a68',
    metal: '#b86a4a',
    hair: ['#8a3a2a', '#5a3a2a', '#a8602a', '#3a3a4a'],
    eyes: ['#c8901c', '#d0502a', '#4a9a5a'],
    heroes: `
刑天 mz | giant fur axe | - - - | 743 422 e53 | headless=1 off=round skin=b75 stance=raise eye=big mouth=gritted brow=fierce
夸父 mw | giant leaves fist | spiky mane - | a73 fb4 f83 | aura=sun beard=full skin=b75 stance=raise
精卫 fc | child leaves darts | tousle twin feathers | 47c fff e43 | back=wings wing=5ae mark=paint brow=fierce hair=246
穷奇 mz | broad demon doubleaxe | - - - | 533 322 d43 | beast=tiger fur=b43 back=batwings wing=622
饕餮 mz | plump demon fist | - - ramhorns | 476 233 e93 | beast=toad fur=4a8 metal=a84
梼杌 mw | broad fur bone | - - - | 654 432 d83 | beast=boar fur=865 hair=321 stance=shoulder back=tail tail=865
混沌 mf | plump robe orb | bald - - | 646 a68 f7b | mask=blind back=wings wing=a68 skin=c9a mouth=smile
毕方 mf | slender sash staff | - - - | 38c 134 e42 | beast=bird fur=5ad hair=e42 back=fire
英招 mc | slender light spear | - - - | a73 432 e93 | stance=raise beast=horse fur=c95 hair=532 back=wings wing=db8
陆吾 mz | broad plate maces | tousle short roundears | d83 432 e93 | back=ninetails tail=e93 mark=stripes hair=d83 off=tower mouth=fang
帝江 mc | child light claws | bald - cone | d43 fb5 f73 | back=wings wing=f86 mask=veil skin=e86
相柳 mf | slender demon skullstaff | - - - | 364 132 8d3 | beast=snake fur=5a4 lower=snake lowerColor=5a4 metal=465
烛龙 mf | slender robe lantern | - - - | a22 421 f93 | beast=dragon fur=d43 hair=fb4
九婴 mf | child robe orb | hime floor crownhorns | 347 9cd 4cf | pet=wisp skin=acb hair=347 horn=9cd eye=glow eyes=4cf
獬豸 mz | broad official hammer | back mane unicorn | 357 dde fc3 | off=kite hair=dde skin=9ab beard=full brow=fierce
夔牛 mz | broad fur hammer | - - - | 457 234 5cf | beast=ox fur=568 hair=234 horn=568 back=drums
应龙 mw | standard general halberd | swept long antlers | c93 853 4cd | back=wings wing=fd7 mark=scales hair=fd7 horn=fd7
白泽 my | slender robe seal | part mane ramhorns | eef acd 6bd | hair=fff skin=fdc off=book back=crystals mark=eye horn=cb8 eye=closed
朱厌 mw | giant sash fist | - - - | c32 422 f93 | beast=monkey fur=eee
鲛人 fy | slender leaves orb | part wave fins | 3ab cff 4dd | hair=3ab skin=bde mark=scales off=mirror eyes=2ad stance=open ride=wave lower=fish lowerColor=2ab mouth=smile`,
  },
  {
    skin: '#ffe0c8',
    metal: '#d9b04a',
    hair: ['#4a2c30', '#6a3a1c', '#2b1d32', '#8a5a2a'],
    eyes: ['#b8801c', '#2f7fb8', '#a8402a', '#5a8a3a'],
    heroes: `
杨戬 mw | standard plate trident | strands long crown | 458 dde 4ae | mark=eye cape=236 pet=fox metal=cde hair=223 mouth=stern
哪吒 mc | child sash ring | spiky - buns | e43 fd8 f63 | ride=wheels hair=312 back=ribbon mark=flame brow=fierce mouth=grin
雷震子 mf | standard fur hammer | mohawk - - | 357 b93 fd4 | back=batwings wing=48b skin=79c hair=d43 brow=fierce mouth=tusks
李靖 mz | broad general sabre | back - helmet | b83 633 e43 | off=pagoda beard=goatee stance=plant back=flags
西王母 fy | slender gown umbrella | hime floor phoenix | d93 fed fb3 | off=peach back=bushytail tail=da5 mouth=smile stance=pole
女娲 fy | slender leaves orb | part long lotus | 4a8 fd9 5cb | lower=snake lowerColor=5b9 hair=853 stance=open mouth=smile
伏羲 mf | standard leaves brush | tousle long band | 875 fc8 e93 | beard=full pet=talisman lower=snake lowerColor=c93
神农 my | broad leaves staff | back short oxhorns | 6a4 da5 5c7 | off=basket beard=braid skin=da7 stance=pole mouth=smile
后羿 mc | broad monk greatbow | spiky hightail - | d63 843 fb3 | aura=sun brow=fierce skin=c85 mark=paint
嫦娥 ff | slender gown moonstaff | swept floor bun | abe fff 9cf | aura=moon pet=rabbit ride=cloud hair=323 mouth=calm
共工 mz | giant demon trident | flame wild fins | 258 123 3cf | ride=wave stance=across hair=39c skin=8bd beard=long brow=fierce metal=47a eye=glow eyes=8ef
祝融 mf | broad sash staff | flame mane flamecrown | d42 732 fb3 | back=fire hair=e52 skin=d74 beard=full mark=flame
句芒 my | slender leaves bell | bangs bob leaves | 6b4 dfa fc5 | back=wings wing=8d6 hair=6a4 mouth=smile
蓐收 mw | standard plate scythe | swept wild crown | eec ca5 fd5 | hair=fff metal=ec6 cape=ca5 stance=low mark=stripes
玄冥 mf | slender coat staff | strands wave icecrown | 48b dff 5df | stance=raise hair=bdf skin=cde back=crystals eyes=3ae eye=glow
东皇太一 mf | slender official bell | back floor emperor | 633 fc5 fb3 | ride=cloud aura=sun beard=goatee stance=open
真武大帝 mz | broad plate sword | strands floor - | 234 245 4c9 | off=shell back=snake tail=365 beard=goatee hair=112 metal=456 stance=plant
九天玄女 fw | slender plate greatsword | bangs hightail winghelm | e6a fed f7b | back=wings hair=532 stance=low metal=fd8 brow=fierce
紫微大帝 mw | standard robe sword | back long crown | 64b fd8 a6f | aura=halo cape=427 pet=swords beard=tips stance=plant
斗姆元君 fy | plump gown censer | hime bob phoenix | 86c fea fc5 | back=arms ride=lotus off=lotusflower mark=eye mouth=smile eye=closed`,
  },
  {
    skin: '#d6c4dc',
    metal: '#5c5674',
    hair: ['#2c2040', '#401c2c', '#1c2c3c', '#3a2a4a'],
    eyes: ['#d8243c', '#c8348c', '#e0701c', '#9a4ae0'],
    heroes: `
蚩尤 mz | giant demon doubleaxe | flame mane oxhorns | 522 211 e43 | mask=jaw brow=fierce skin=a76 hair=311 stance=raise cape=411
罗睺 mw | standard demon curved | asym wild crownhorns | 325 113 a3f | aura=moon hair=225 stance=low mouth=smirk
计都 mf | slender robe orb | swept floor hood | 236 68c 5bf | ride=mist stance=open back=batwings wing=236 eye=glow eyes=5bf
阿修罗 mw | broad monk maces | mohawk - flamecrown | 833 fb4 f63 | back=arms skin=b65 mouth=tusks brow=fierce mark=eye
夜叉 mc | standard fur fork | flame short - | 364 732 e83 | skin=7a8 hair=d53 mouth=tusks brow=fierce ear=pointed stance=raise
旱魃 ff | slender rags bell | curl wave - | c73 743 f93 | aura=sun hair=e73 skin=ca8 eye=glow eyes=fc4 mouth=fang
画皮 fc | slender gown dagger | part wave flowers | d36 fde e36 | mask=half skin=fed mouth=smirk off=mirror stance=back
聂小倩 fy | slender rags lantern | strands floor - | dee 9ac 9ef | ride=mist skin=eef mouth=calm brow=sad back=ribbon
黑无常 mc | plump official sickle | back - tallhat | 223 445 c33 | hat2=223 off=chain skin=889 mouth=tusks brow=fierce
白无常 mc | slender rags banner | strands floor tallhat | eee aab c33 | skin=eef off=chain mouth=grin eye=sly hair=eee
孟婆 fy | old gown gourdstaff | back bob veilhat | 657 a9b 7d9 | off=gourd hair=ccd eye=closed mouth=smile old=1
崔判官 mf | broad official brush | back - official | a23 222 e93 | off=book beard=full brow=fierce skin=b87 mouth=gritted
牛头 mz | broad plate fork | - - - | 444 622 d43 | beast=ox fur=433 hair=211 horn=a98 off=tower
马面 mw | slender plate snakespear | - - - | 355 222 5ba | beast=horse fur=667 hair=223 cape=234
魑魅 ff | child leaves staff | hime long antlers | 465 9b7 8e5 | mount=wolf hair=354 skin=9b9 eye=glow eyes=cf6 mouth=fang
魍魉 mc | child rags claws | tousle short rabbitears | 346 68a f47 | earColor=346 hair=224 skin=9bc mouth=fang eye=big eyes=f35 stance=hang
九子鬼母 fy | plump gown lantern | part twin horns | 735 dac f7a | pet=wisp skin=dbc horn=735 mouth=smile
刑狱王 mz | giant official seal | back short emperor | 412 c93 d33 | beard=wild skin=97a brow=fierce off=chain mouth=gritted
血影罗刹 fw | slender demon scythe | swept hightail horns | 912 411 f35 | back=batwings wing=812 hair=d35 stance=shoulder mouth=fang horn=311
幽都夜主 mf | slender robe skullstaff | - - crownhorns | 214 436 7ef | beast=skull fur=eed cape=213 eyes=7ef aura=halo`,
  },
];
